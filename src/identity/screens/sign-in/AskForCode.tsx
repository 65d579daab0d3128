import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { CodeText, NotReceived, PressableTextWrapper } from './confirmOtpParts';
import { useCountdown } from './useCountdown';

/** Messages take a moment to arrive, and each new code would outdate the one on its way. */
const WAIT_SECONDS = 20;

interface AskForCodeProps {
  label: string;
  onPress: (event: GestureResponderEvent) => void;
  isBusy: boolean;
  /** Something went wrong, so there is nothing to wait for. */
  isUrgent: boolean;
}

/** Offers another code once the last one has had the time to arrive. */
export function AskForCode({ label, onPress, isBusy, isUrgent }: AskForCodeProps) {
  const { formatMessage } = useIntl();
  const seconds = useCountdown(WAIT_SECONDS);
  if (seconds > 0 && !isUrgent) {
    return (
      <NotReceived>
        <CodeText>{formatMessage({ id: 'codeOnItsWay' }, { seconds })}</CodeText>
      </NotReceived>
    );
  }
  return (
    <NotReceived>
      {!isUrgent && <CodeText>{formatMessage({ id: 'codeNotReceived' })}</CodeText>}
      <PressableTextWrapper disabled={isBusy} onPress={onPress}>
        {label}
      </PressableTextWrapper>
    </NotReceived>
  );
}
