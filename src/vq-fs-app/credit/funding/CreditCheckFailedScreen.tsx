/*
 * Tells an applicant that the credit card was declined and offers the secured card instead. The
 * guest can apply for that card, open a sheet about the decision, or close the screen, and each of
 * these logs its own analytics event. Applying navigates away, whereas the explanation opens over
 * this screen and leaves it in place. The offer and the link are plain content; the handlers above
 * the markup hold the behaviour.
 */
import { Image, Text, VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { CreditDeniedInfo } from '../../application/decisions/CreditDeniedInfo';
import { cardPictures } from '../../cards/cardPictures';
import { Intro } from '../../components/content/Intro';
import { CTAButton } from '../../components/controls/CTAButton';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { LinkRow } from '../components/LinkRow';

export function CreditCheckFailedScreen() {
  const navigation = useFsNavigation();
  const copy = getCopy().creditCheckFailedScreen;
  const { loggerEvent } = useLogger();
  const { openSheet } = useSheet();

  // Logs the click before navigating, so the event is sent while this screen is still the current
  // one.
  const apply = () => {
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.CreditCreditCheckDeclinedCreditBuilderApply,
      element_name: 'credit_creditcheck_declined_creditbuilder_apply',
      element: 'button',
      element_action: 'submit',
    });
    // Leads to the promotion of the secured card, not straight into an application form.
    navigation.navigate('securedCreditCardPromo');
  };

  // Uses a tag of its own, so interest in the reasons can be counted apart from applications. The
  // sheet's body comes from CreditDeniedInfo, and this screen supplies just the title and the
  // closing cross.
  const explain = () => {
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.CreditCreditCheckDeclinedCreditBuilderWhyQualify,
      element: 'button',
      element_action: 'submit',
    });
    openSheet({
      sheetContent: { bodyContent: <CreditDeniedInfo /> },
      sheetProps: { headerProps: { title: copy.learnMoreSheet.title, closeOnX: true } },
    });
  };

  // Passed to the header as onClosePress. It records the dropoff and does nothing else: no
  // navigation happens in this handler.
  const logDropoff = () =>
    loggerEvent('dropoff', {
      legacyEventTagName: EventAnalyticsTagNames.CreditCreditCheckDeclinedCreditBuilderDropoff,
    });

  // The back button is hidden, so the header offers closing, which is logged as a dropoff, and the
  // chatbot button.
  return (
    <Screen
      header={
        <Header
          title={copy.headerTitle}
          hideBackButton
          hideSecondaryHeader
          showChatbotButton
          onClosePress={logDropoff}
        />
      }
    >
      <VStack space="4.5">
        <Intro title={copy.title}>{copy.bodyText}</Intro>
        <VStack
          space="3"
          p="4"
          alignItems="center"
          borderWidth={1}
          borderColor="secondary_5"
          borderRadius="md"
          backgroundColor="surface_3"
        >
          <Image
            source={cardPictures.credit}
            alt="credit-card-front"
            width={190}
            height={120}
            resizeMode="contain"
            my="2"
          />
          <Text variant="headingS" accessibilityRole="header" textAlign="center">
            {copy.securedSection.title}
          </Text>
          <Text color="secondary_1" textAlign="center">
            {copy.securedSection.bodyText}
          </Text>
          <CTAButton label={copy.securedSection.cta} width="100%" onPress={apply} />
        </VStack>
        <LinkRow onPress={explain}>{copy.learnMore}</LinkRow>
      </VStack>
    </Screen>
  );
}
