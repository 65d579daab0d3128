/*
 * Shows the applicant's answers for a last check before they are submitted. The confirmation hook
 * supplies the application, its load state and the submit action, from which this component picks
 * a placeholder, a retry panel or the rows. The scroll view's events feed a helper that tells the
 * footer whether the end has been reached.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { Alert, VStack } from '@/vq-design-system/src';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { useScrollToEnd } from '../../bank-link/useScrollToEnd';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { ListPlaceholder } from '../../components/content/placeholders';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useSkipSecuredCreditCheckScreenFlag } from '../../flags/flagHooks';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { SecuredCreditCheckAgreement } from '../agreements/privacyTexts';
import { SignupCreditQuebecAutofocusField } from '../model/autofocusFields';
import { AnswerRows } from './AnswerRows';
import { CustomFooter } from './CustomFooter';
import { useConfirmYourInformationScreen } from './useConfirmYourInformationScreen';

export function ConfirmYourInformationScreen() {
  const { accountType, subAccountType } = useFsParams('confirmYourInformation');
  const copy = getCopy().confirmYourInformationScreen;
  const navigation = useFsNavigation();
  const product = { accountType, subAccountType };
  const confirmation = useConfirmYourInformationScreen(product);
  const { application, hasFailed } = confirmation;
  // All three of its handlers must stay on the scroll view: content that fits the screen may never
  // send a scroll event, which leaves only the layout and content sizes to judge by.
  const scroll = useScrollToEnd();
  // Lets the footer's button, which sits outside the scroll view, move it to the end.
  const scrollView = useRef<ScrollViewInstance>(null);
  const isCredit = accountType === AccountType.credit;

  // This is the same condition under which the credit check screen submits without a press. Those
  // applicants read the agreement here instead, so the two conditions have to change together.
  const agreesToCheckHere =
    useSkipSecuredCreditCheckScreenFlag() && subAccountType === SubAccountType.Secured;

  // The employer's name is entered on different screens. Credit that is not secured goes to the
  // Quebec credit screen with that field focused; deposit and secured credit go to the workplace
  // screen. The latter needs an employment status, so without one the press does nothing.
  const askForEmployer = () => {
    // The empty object keeps this from throwing while no application is loaded.
    const { employmentStatus } = application ?? {};
    if (isCredit && subAccountType !== SubAccountType.Secured) {
      const autofocus = SignupCreditQuebecAutofocusField.EmployerName;
      navigation.push('SignupCreditQuebec', { subAccountType, edit: true, autofocus });
    } else if (employmentStatus)
      navigation.push('whereDoYouWork', { ...product, edit: true, employmentStatus });
  };

  // There is no footer while the application is loading or after a failure, so answers can't be
  // submitted from here before they are shown.
  const footer = application && !hasFailed && (
    <CustomFooter
      newLayoutEnabled={isCredit}
      scrollEndReached={scroll.scrollEndReached}
      isFormSubmitting={confirmation.isFormSubmitting}
      onCtaPress={confirmation.onCtaPress}
      onScrollToBottomPress={() => scrollView.current?.scrollToEnd()}
    />
  );
  return (
    <Screen
      header={<Header accountType={accountType} showChatbotButton />}
      footer={footer}
      scrolls={false}
      paddingX="0"
    >
      <ScrollView
        ref={scrollView}
        scrollEventThrottle={100}
        onLayout={scroll.scrollViewOnLayout}
        onContentSizeChange={scroll.scrollViewOnContentSizeChange}
        onScroll={scroll.hasScrolledToEnd}
      >
        <VStack space="4.5" px="4" py="4.5">
          <Intro title={copy.title}>{copy.text}</Intro>
          {confirmation.needsEmployerName && (
            <Alert variant="warning" ctaText={copy.addEmployer} ctaOnPress={askForEmployer}>
              {copy.employerMissing}
            </Alert>
          )}
          {hasFailed && <FailedState onRetry={confirmation.reload} />}
          {!hasFailed && !application && <ListPlaceholder />}
          {!hasFailed && application && (
            <AnswerRows
              product={product}
              application={application}
              customerExists={confirmation.customerExists}
            />
          )}
          {agreesToCheckHere && <SecuredCreditCheckAgreement />}
        </VStack>
      </ScrollView>
    </Screen>
  );
}
