/*
 * Decides whether a PIN reset may go ahead for the given account type. With an activated plastic
 * card and none pending, an effect replaces this screen with the OTP step, which continues to
 * ResetPIN. Otherwise the customer sees a notice with a button for activating the mailed card, or
 * a retry if the cards could not be loaded.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSkeleton } from '@/vq-design-system/src';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import { useActivatedCard, usePendingActivationCard } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { FailedState } from '../../components/content/FailedState';
import { Footer } from '../../components/onboarding/Footer';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen, ScreenBody } from '../components/Screen';
import { ActivateFirstNotice } from './ActivateFirstNotice';

/** Opened before a PIN reset. Only an activated plastic card has a PIN. */
export function ResetPINCardStatusCheckScreen() {
  const navigation = useFsNavigation();
  const isFocused = useIsFocused();
  const { accountType } = useFsParams('ResetPINCardStatusCheck');
  const card = useActivatedCard(accountType);
  const mailedCard = usePendingActivationCard(accountType);
  const retryCards = useCardsRetry(accountType);
  const copy = getCopy().resetPINCardStatusCheckScreen;
  // All three conditions must hold. An activated plastic card alone gives true; a digital one
  // gives false, and so does a plastic one while another card is still pending.
  const canReset = card !== undefined && !card.isDigital && !mailedCard;

  // Only while focused: a card may also be activated on a screen above this one, which then navigates by itself.
  useEffect(() => {
    // Returning to this screen runs the effect again, as isFocused is among its dependencies.
    if (!canReset || !isFocused) return;
    const settings = accountSettingsScreenType(card);
    // Replaces instead of navigating, so that going back from the OTP step doesn't land here and
    // get sent forward again.
    navigation.replace('OtpVerificationInit', {
      title: copy.headerTitle,
      submitNextScreenName: 'ResetPIN',
      submitNextRouteParams: { cardProduct: card.cardProduct, closeScreenName: settings },
      submitCloseScreenName: settings,
      stepTotalCount: 3,
      stepCurrentIndex: 1,
    });
  }, [canReset, isFocused, card, copy, navigation]);

  const { SkeletonArea, connector } = useSkeleton({
    realData: card,
    placeHolderData: undefined,
    // Stays in the loading look in two cases: no card is known yet, or the reset can start and
    // this screen is about to be replaced. The second keeps the notice from flashing up.
    isLoadingPredicate: () => canReset || !(card || mailedCard),
  });

  // Uses the mailed card's product and settings route, whereas the effect above uses those of the
  // activated card.
  function activate() {
    if (!mailedCard) return;
    navigation.navigate('ActivateCard', {
      cardProduct: mailedCard.cardProduct,
      successRouteName: accountSettingsScreenType(mailedCard),
      currentScreen: 'ResetPINCardStatusCheck',
    });
  }

  const header = <Header title={copy.headerTitle} showPrimaryRightSlot={false} />;
  // Stands after the hooks, which have to run in the same order on every render.
  if (retryCards) {
    return (
      <Screen>
        {header}
        <FailedState onRetry={retryCards} />
      </Screen>
    );
  }
  return (
    <Screen>
      {header}
      <SkeletonArea connect={connector}>
        <ScreenBody>
          <ActivateFirstNotice
            title={copy.title}
            reason={copy.bodyText1}
            beforeLink={copy.bodyText2}
            supportLink={copy.contactSupport}
          />
        </ScreenBody>
        <Footer label={copy.ctaButton} disabled={!(card || mailedCard)} onPress={activate} />
      </SkeletonArea>
    </Screen>
  );
}
