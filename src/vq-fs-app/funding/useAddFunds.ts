/*
 * Decides where a press on "Add funds" leads: to direct deposit, to the funding sheet at its first
 * screen, or to a warning when the methods can't be read.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';
import { useTheEverydayAccountEFTFlag } from '../flags/flagHooks';
import { navigateTo, useFsNavigation } from '../navigation/useFsNavigation';
import { fetchPaymentMethod } from './model/fetchPaymentMethod';
import { useFundingScreen } from './useFundingScreen';

/** What a press on "Add funds" does. While bank transfers are switched off, direct deposit is the only way in. */
export function useAddFunds(onSuccess?: () => void) {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { theEverydayAccountEFT, ready } = useTheEverydayAccountEFTFlag();
  const { open } = useFundingScreen({ onNavigate: (route) => navigateTo(navigation, { route }) });

  const [addFunds] = useBusyAction(async () => {
    // Until the flag is ready its value isn't relied on, and the guest goes on to the sheet.
    if (ready && !theEverydayAccountEFT) return navigation.navigate('DirectDepositSetUpScreen');
    const firstScreen = await fetchPaymentMethod();
    // The guest may have moved to another screen during the request; neither sheet nor warning
    // should appear there.
    if (!navigation.isFocused()) return undefined;
    if (firstScreen) open(firstScreen, onSuccess);
    else toast.caution({ message: getCopy().Global.Error.badConnection });
  });
  return addFunds;
}
