/*
 * Offers a guest the benefits of joining in a bottom sheet over the home page. JoinNowSheet itself
 * draws nothing: on mount it decides whether to open, stores that the offer was made, and hands
 * body and footer to the app's sheet. The body closes through the callback it gets, the footer
 * through the shared UI state, and both report to the onboarding log.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useUIContext } from '@/core/ui-state/uiContext';
import { JoinNowPicture } from '@/ui/cards/JoinNowPicture';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Box, HStack, PictorialIcons, Text, VStack } from '@/vq-design-system/src';
import { ActionPair, CloseIcon } from './onboardingParts';
import { useLogOnMount, useOnboardingLog } from './useOnboardingLog';

/**
 * The ids are kept literal by "as const", so the subtext ids derived from them are type-checked as
 * well.
 */
const benefits = [
  [PictorialIcons.Community, 'onboardingSignedOutDescription1'],
  [PictorialIcons.Gifts, 'onboardingSignedOutDescription2'],
  [PictorialIcons.Games, 'onboardingSignedOutDescription3'],
  [PictorialIcons.Mobile, 'onboardingSignedOutDescription4'],
] as const;

export function OnboardingSignedOutSheetContent({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  useLogOnMount('modal_opened', { modal_type: 'bottom_sheet' });
  // The main message holds a placeholder named after its subtext id. For
  // onboardingSignedOutDescription1 the value onboardingSignedOutDescription1Subtext is translated
  // by itself and put in as coloured text, so each language can place it where its sentence needs
  // it.
  const describe = (id: (typeof benefits)[number][1]) => {
    const subtext = `${id}Subtext` as const;
    // A message with an element in it can come back as a list of nodes, hence the key.
    const stressed = (
      <Text key={subtext} variant="bodyMd" color="primary">
        {formatMessage({ id: subtext })}
      </Text>
    );
    return formatMessage({ id }, { [subtext]: stressed });
  };
  return (
    <BaseScreen
      title={formatMessage({ id: 'joinNow' })}
      transparent
      noBackButton
      noSafeArea
      innerContentProps={{ backgroundColor: 'surface_2' }}
      primaryRightSlot={<CloseIcon onPress={onClose} testID="onboarding-signed-out-close-icon" />}
    >
      <VStack px="4.5" pb="4" space="4">
        <Box width="150px" height="184.5px" alignSelf="center">
          <JoinNowPicture />
        </Box>
        <Text variant="headingMd" textAlign="center" accessibilityRole="header">
          {formatMessage({ id: 'joinNowExclusiveBenefits' })}
        </Text>
        {benefits.map(([Icon, id]) => (
          <HStack key={id} space="4" alignItems="center">
            <Icon />
            <Text variant="bodyMd" flex={1}>
              {describe(id)}
            </Text>
          </HStack>
        ))}
      </VStack>
    </BaseScreen>
  );
}

export function OnboardingSignedOutSheetFooter() {
  const { setSheetOpen } = useUIContext();
  const { navigate } = useNavigation();
  const { logClick } = useOnboardingLog();
  // The click is logged before leaving, because the log reads the route at the time of the call.
  // The sheet is closed before the page opens, so that it doesn't stay over it.
  const learnMore = () => {
    logClick('onboarding_signed_out_learn_more');
    setSheetOpen(false);
    navigate(ROUTES.ONBOARDING_SIGNED_OUT);
  };
  // Closing is enough here, as the guest is already on the home page.
  const getStarted = () => {
    logClick('onboarding_signed_out_get_started');
    setSheetOpen(false);
  };
  return (
    <ActionPair
      tertiary={{ label: 'learnMore', testID: 'button-onboarding-signed-out-learn-more', onPress: learnMore }}
      primary={{
        label: 'getStarted',
        testID: 'button-onboarding-signed-out-sheet-get-started',
        onPress: getStarted,
      }}
    />
  );
}

/** Opens the sheet over the home page. A guest who is busy elsewhere sees it at another start. */
export function JoinNowSheet({ onDone }: { onDone: () => void }) {
  const { sheetOpen } = useUIContext();
  const { openSheet, closeSheet } = useAppSheet();
  const { routeName } = useNavigation();
  // As an effect event it sees the current sheet state and route without making the effect run
  // again when they change.
  const open = useEffectEvent(() => {
    // onDone comes before the check, so a guest who is elsewhere isn't interrupted later in this
    // run.
    onDone();
    if (sheetOpen || routeName() !== ROUTES.HOME) return;
    // The mark is written only when the sheet really opens. After the early return above it stays
    // unset, which lets the next start try again.
    WebLocalStorage.setItem(StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING, true);
    openSheet({
      bodyContent: <OnboardingSignedOutSheetContent onClose={closeSheet} />,
      footerContent: <OnboardingSignedOutSheetFooter />,
      containerProps: { detents: ['82%'] },
    });
  });
  // The empty list limits this to one attempt per mount.
  useEffect(() => open(), []);
  return null;
}
