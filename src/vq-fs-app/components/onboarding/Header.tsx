/*
 * Builds the top of an application step: a title bar with back, chat and close buttons, and below
 * it a strip that names the product. Closing goes through one `exit` function, either directly or
 * after the guest has confirmed in the sheet from `useExitConfirmationSheet`. Titles and product
 * texts come from the copy unless props replace them.
 */
import { Box } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useKelmbotApplicationFlag } from '../../flags/flagHooks';
import type { NavigationTarget } from '../../navigation/routes';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { PressableIcon } from '../controls/PressableIcon';
import { getTestID } from '../getTestID';
import type { ExitConfirmationVariant } from '../screen/exitConfirmationVariant';
import { BackArrow } from '../screen/Header';
import { TitleBar } from '../screen/TitleBar';
import { useExitConfirmationSheet } from '../screen/useExitConfirmationSheet';
import { SecondaryHeader } from './SecondaryHeader';

const EXIT_SHEET_HEIGHT = 410;

export interface HeaderProps {
  title?: string;
  hideBackButton?: boolean;
  onBackPress?: () => void;
  hideCloseButton?: boolean;
  /** Closes without asking. */
  hideExitConformationModal?: boolean;
  exitConfirmationVariant?: ExitConfirmationVariant;
  exitConfirmationTitle?: string;
  /** Where closing leads. */
  to?: NavigationTarget['route'];
  /** Where the close button leads. If given, `onClosePress` isn't called. */
  navigationParams?: NavigationTarget;
  onClosePress?: () => void;
  showChatbotButton?: boolean;
  hideSecondaryHeader?: boolean;
  accountType?: AccountType;
  /** The two texts of the credit card's strip. */
  secondaryHeaderTitle?: string;
  secondaryHeaderLabel?: string;
}

/** The header of an application's steps. */
export function Header({
  title,
  hideBackButton = false,
  onBackPress,
  hideCloseButton = false,
  hideExitConformationModal = false,
  exitConfirmationVariant,
  exitConfirmationTitle,
  to = 'home',
  navigationParams,
  onClosePress,
  showChatbotButton = false,
  hideSecondaryHeader = false,
  accountType,
  secondaryHeaderTitle,
  secondaryHeaderLabel,
}: HeaderProps) {
  const navigation = useFsNavigation();
  const hasChatbot = useKelmbotApplicationFlag();
  const { onboardingHeader, confirmYourInformationScreen } = getCopy();

  // Without `navigationParams`, navigation is requested first and `onClosePress` runs after it.
  // Only 'home' gets parameters, `{ isRefresh: true }`; any other `to` is opened with none.
  const exit = () => {
    if (navigationParams) return navigateTo(navigation, navigationParams);
    navigateTo(navigation, { route: to, params: to === 'home' ? { isRefresh: true } : undefined });
    onClosePress?.();
  };
  // Called even when `hideExitConformationModal` skips the sheet, because hooks must run in the
  // same order on each render.
  const exitSheet = useExitConfirmationSheet({
    variant: exitConfirmationVariant,
    title: exitConfirmationTitle,
    maxHeight: EXIT_SHEET_HEIGHT,
    onExit: exit,
  });

  // Needs both the caller's prop and the flag, so a screen can ask for the button and still not
  // show it while the flag is off.
  const help = showChatbotButton && hasChatbot && (
    <PressableIcon
      variant="Help"
      testID={getTestID('chatbot-button')}
      onPress={() => navigation.navigate('Chatbot')}
    />
  );
  const close = !hideCloseButton && (
    <PressableIcon
      variant="Close"
      testID={getTestID('close-button')}
      onPress={hideExitConformationModal ? exit : exitSheet.open}
    />
  );
  // For any other account type this is `false`, and spreading `false` adds no props.
  // `SecondaryHeader` then falls back to its own defaults: the Cash image and the everyday
  // account's texts.
  const strip = accountType === AccountType.credit && {
    image: 'Credit' as const,
    label: secondaryHeaderTitle ?? confirmYourInformationScreen.ApplyingForlabel,
    text: secondaryHeaderLabel ?? confirmYourInformationScreen.CreditCardTitle,
  };
  // The zIndex lifts the header over siblings drawn after it, which could otherwise cover its
  // shadow.
  return (
    <Box backgroundColor="base.freshWhite" shadow="1" zIndex={1}>
      <TitleBar
        title={title ?? onboardingHeader.title}
        testID={getTestID('standardHeader')}
        leftSlot={!hideBackButton && <BackArrow onPress={onBackPress} />}
        primaryRightSlot={help}
        secondaryRightSlot={close}
      />
      {!hideSecondaryHeader && <SecondaryHeader {...strip} />}
    </Box>
  );
}
