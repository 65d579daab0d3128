import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { getCodeRecipient } from '../../otpCredentials';
import { ConfirmOtp } from './ConfirmOtp';

/** The code form on the sign-up screen, whose route leads back to the address. */
export function CodeStep({ emitLoading }: { emitLoading?: (isLoading: boolean) => void }) {
  const { setParams } = useNavigation();
  const askForAddress = () => setParams({ showOtpForm: false, email: getCodeRecipient() });
  return <ConfirmOtp emitLoading={emitLoading} onChangeAddress={askForAddress} />;
}
