/*
 * Gathers what each built-in offer needs: its flag, copy, picture, button type and press handlers.
 * Whether the guest has the card decides the button and, for Flicklane, also the subtitle and
 * picture. The handlers report a press first, then open a web page, open a sheet of terms or start
 * a claim. The results are spread into the card, which ignores the props it doesn't read.
 */
import { type EventAnalyticsTag, EventAnalyticsTagNames } from '../analytics/eventAnalyticsTagNames';
import { useLogger } from '../analytics/useLogger';
import { getCopy, getLanguage } from '../copy/copy';
import { useFlicklaneOfferFlag, useTransoraOfferFlag, useWelcomeOfferFlag } from '../flags/flagHooks';
import { useSheet } from '../sheets/sheetContext';
import { ContinueButton } from './components/ContinueButton';
import { MediaCardButtonType } from './components/MediaCardHomePage';
import { FlicklaneOfferTerms, TransoraOfferTerms, WelcomeOfferTerms } from './components/offerTerms';
import { offerPictures } from './offerPictures';
import { useClaimFlicklaneOffer } from './useClaimFlicklaneOffer';
import { useOfferLink } from './useOfferLink';
import { useTransoraEligibility } from './useTransoraEligibility';

// Each hook gives the props of its offer's `MediaCardHomePage`.

/** Makes a press handler that reports the press before it acts. */
function useTaggedPress() {
  const { loggerEvent } = useLogger();
  // Without an action, the press is only reported. The action's result is dropped, so nothing here
  // waits for a claim to end.
  return (legacyEventTagName: EventAnalyticsTag, action?: () => unknown) => () => {
    loggerEvent('element_clicked', { legacyEventTagName, element: 'button', element_action: 'submit' });
    action?.();
  };
}

/**
 * Before sign-up the button is Learn more and opens the offer's page; afterwards it is Claim. Both
 * handlers are given in either case, as `buttonType` alone decides which one the card uses.
 */
export function useFlicklaneOffer(isPreSignUp = false) {
  const { openSheet } = useSheet();
  const tagged = useTaggedPress();
  const handleLinkPress = useOfferLink();
  const claim = useClaimFlicklaneOffer();
  const copy = getCopy().mediaCardHomePage.flicklane;
  // The copy has two subtitles but no `subtitle`, which the card reads, so the right one is added.
  // The spread also brings along `terms`, without which the card would leave out its terms link.
  return {
    flicklaneOfferEnabled: useFlicklaneOfferFlag(),
    mediaCardCopy: { ...copy, subtitle: isPreSignUp ? copy.subtitlePreSignup : copy.subtitlePostSignup },
    imageSource: offerPictures[isPreSignUp ? 'flicklanePreSignUp' : 'flicklanePostSignUp'][getLanguage()],
    buttonType: isPreSignUp ? MediaCardButtonType.LearnMore : MediaCardButtonType.Claim,
    handleLinkPress,
    onLearnMorePress: tagged(EventAnalyticsTagNames.FSFlicklaneOfferMediaCardLearnMoreClicked, () =>
      handleLinkPress(copy.buttonUrlClaim, copy.title),
    ),
    onTermsApplyPress: tagged(EventAnalyticsTagNames.FSFlicklaneOfferMediaCardTermsApplyClicked, () =>
      openSheet({
        sheetContent: { bodyContent: <FlicklaneOfferTerms />, footerContent: <ContinueButton /> },
      }),
    ),
    onClaimPress: tagged(EventAnalyticsTagNames.FSFlicklaneOfferMediaCardClaimClicked, claim),
  };
}

/**
 * The button is Apply now before sign-up and Learn more afterwards.
 */
export function useWelcomeOffer(isPreSignUp = false) {
  const { openSheet } = useSheet();
  const tagged = useTaggedPress();
  const handleLinkPress = useOfferLink();
  const copy = getCopy().mediaCardHomePage.welcomeOffer;
  // `onApplyNowPress` has no action of its own: the card selects the credit card itself and then
  // calls this for the report.
  return {
    welcomeOfferEnabled: useWelcomeOfferFlag(),
    mediaCardCopy: copy,
    imageSource: offerPictures.welcome[getLanguage()],
    buttonType: isPreSignUp ? MediaCardButtonType.ApplyNow : MediaCardButtonType.LearnMore,
    handleLinkPress,
    onLearnMorePress: tagged(EventAnalyticsTagNames.FSWelcomeOfferMediaCardLearnMoreClicked, () =>
      handleLinkPress(copy.buttonUrlLearnMore, copy.title),
    ),
    onTermsApplyPress: tagged(EventAnalyticsTagNames.FSWelcomeOfferMediaCardTermsApplyClicked, () =>
      openSheet({ sheetContent: { bodyContent: <WelcomeOfferTerms /> } }),
    ),
    onApplyNowPress: tagged(EventAnalyticsTagNames.FSWelcomeOfferMediaCardApplyNowClicked),
  };
}

/**
 * The flag alone doesn't show this offer. `load` checks whether the guest is eligible and
 * `showOffer` holds the outcome, so the caller must call `load` once the flag is on.
 */
export function useTransoraOffer(isPreSignUp = false) {
  const { openSheet } = useSheet();
  const tagged = useTaggedPress();
  const handleLinkPress = useOfferLink();
  const [showOffer, load] = useTransoraEligibility();
  const copy = getCopy().mediaCardHomePage.transora;
  return {
    transoraOfferEnabled: useTransoraOfferFlag(),
    showOffer,
    load,
    mediaCardCopy: copy,
    imageSource: offerPictures.transora[getLanguage()],
    buttonType: isPreSignUp ? MediaCardButtonType.ApplyNow : MediaCardButtonType.LearnMore,
    handleLinkPress,
    onLearnMorePress: tagged(EventAnalyticsTagNames.FSTransoraOfferMediaCardLearnMoreClicked, () =>
      handleLinkPress(copy.buttonUrlLearnMore, copy.title),
    ),
    onTermsApplyPress: tagged(EventAnalyticsTagNames.FSTransoraOfferMediaCardTermsApplyClicked, () =>
      openSheet({
        sheetContent: { bodyContent: <TransoraOfferTerms />, footerContent: <ContinueButton /> },
        sheetProps: {
          bodyProps: { withoutMargin: true, removeParentScrollView: false, hasHeader: false, maxHeight: 400 },
        },
      }),
    ),
    onApplyNowPress: tagged(EventAnalyticsTagNames.FSTransoraOfferMediaCardApplyNowClicked),
  };
}
