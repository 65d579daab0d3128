/*
 * Shows a close button whose press opens the confirmation sheet for a reissue; leaving happens
 * from that sheet and not from the button.
 */
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import type { Card } from '../../api/table/banking/cards';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { ExitConfirmationVariant } from '../../components/screen/exitConfirmationVariant';
import { useExitConfirmationSheet } from '../../components/screen/useExitConfirmationSheet';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';

/** Asks, then leaves for the card's settings; without a card it goes back one screen. */
export function CreditReissueCloseIcon({ card, testID }: { card?: Card; testID?: string }) {
  const navigation = useFsNavigation();
  // Without a card `onExit` is undefined, which leaves the way out to the sheet's hook. With one,
  // the route to its settings is worked out only when the guest confirms.
  const { open } = useExitConfirmationSheet({
    variant: ExitConfirmationVariant.Reissue,
    onExit: card && (() => navigateTo(navigation, { route: accountSettingsScreenType(card) })),
  });
  return <PressableIcon variant="Close" testID={testID} onPress={open} />;
}
