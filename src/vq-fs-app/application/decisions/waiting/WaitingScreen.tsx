/*
 * Draws the spinner screen that the waiting steps share. It does no polling: the component that
 * renders it runs its own hook beside it and navigates away when there is a result. Heading and
 * text are optional, and the copy fills in what is missing.
 */
import { VStack } from '@/vq-design-system/src';
import type { AccountType } from '../../../api/table/banking/accounts';
import { Intro } from '../../../components/content/Intro';
import { Header } from '../../../components/onboarding/Header';
import { Screen } from '../../../components/screen/Screen';
import { getCopy } from '../../../copy/copy';
import { useBackHandler } from '../../../navigation/useBackHandler';
import { useFsParams } from '../../../navigation/useFsNavigation';
import { LargeSpinner } from '../../components/LargeSpinner';

interface WaitingScreenProps {
  accountType: AccountType;
  heading?: string;
  text?: string;
}

/** Has a close button but no way back. */
export function WaitingScreen({ accountType, heading, text }: WaitingScreenProps) {
  // The defaults come from two places: the heading from the processing copy, the text from the
  // verification copy. Since ?? is used, an empty string would count as given.
  const { accountVerificationScreen: copy, applicationProcessingScreen } = getCopy();
  useBackHandler();
  return (
    <Screen
      header={<Header hideBackButton showChatbotButton title={copy.headerTitle} accountType={accountType} />}
    >
      <VStack flexGrow={1} space="4.5">
        <Intro title={heading ?? applicationProcessingScreen.heading}>{text ?? copy.subHeading}</Intro>
        <LargeSpinner />
      </VStack>
    </Screen>
  );
}

/**
 * Passes neither heading nor text, so the screens that use it show both defaults.
 */
export function ApplicationProcessingContent() {
  const { accountType } = useFsParams('accountApplicationSubmit');
  return <WaitingScreen accountType={accountType} />;
}
