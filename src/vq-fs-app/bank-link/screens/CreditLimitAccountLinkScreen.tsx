/*
 * Explains what linking a bank involves and takes the guest's consent before the bank page opens.
 * useCreditLimitAccountLinkScreen supplies the scroll state, the saving of the consent and the
 * navigation; the component connects them to the header, the footer and the text. The footer's
 * button stays disabled until the end of the text, where the privacy policy is linked, has been
 * reached. Pressing it saves the consent, and the bank page follows only if that succeeds.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { ScrollView, Text, VStack } from '@/vq-design-system/src';
import { SubAccountType } from '../../api/table/banking/accounts';
import { Intro } from '../../components/content/Intro';
import { ListRow } from '../../components/content/ListRow';
import { Section } from '../../components/content/Section';
import { TextLink } from '../../components/controls/TextLink';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { ExitConfirmationVariant } from '../../components/screen/exitConfirmationVariant';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { useCreditLimitAccountLinkScreen } from '../useCreditLimitAccountLinkScreen';

export function CreditLimitAccountLinkScreen() {
  const { token, routeBack } = useFsParams('creditLimitAccountLink');
  // The ScrollView has to report its height and content size as well as its scrolling. A text that
  // fits on the screen gives no scroll events, so with `onScroll` alone the button could stay
  // disabled.
  const link = useCreditLimitAccountLinkScreen();
  const copy = getCopy().CreditLimitAccountLinkScreen;
  // Derived from `routeBack`, because the bank page doesn't return the route's other parameters. It keeps these
  // guests out of the events about applicants.
  const isIncrease = routeBack === 'creditLimitIncreaseRequest';
  // The promise from `onNextPress` lasts until the consent is saved or refused, which lets the
  // button show as loading for that time. `isIncrease` is passed as `skipEvent`.
  const [next, isSaving] = useBusyAction(() => link.onNextPress(token, routeBack, isIncrease));

  // `scrolls={false}` leaves the scrolling to the inner ScrollView, whose handlers decide when the
  // button is enabled. Until then the footer's label asks the guest to scroll; afterwards the
  // wording is left to Footer.
  return (
    <Screen
      scrolls={false}
      paddingX="0"
      header={
        <Header
          title={copy.headerTitle}
          hideSecondaryHeader
          hideCloseButton={isIncrease}
          showChatbotButton
          exitConfirmationVariant={ExitConfirmationVariant.SecurityDeposit}
          onBackPress={() => link.onBackPress(routeBack, SubAccountType.Secured)}
          onClosePress={() => link.logDropoffEvent(isIncrease)}
        />
      }
      footer={
        <Footer
          label={link.scrollEndReached ? undefined : copy.scrollToContinue}
          disabled={!link.scrollEndReached}
          loading={isSaving}
          onPress={() => next()}
        />
      }
    >
      <ScrollView
        flex={1}
        onLayout={link.scrollViewOnLayout}
        onContentSizeChange={link.scrollViewOnContentSizeChange}
        onScroll={link.hasScrolledToEnd}
        scrollEventThrottle={50}
      >
        <VStack space="4" px="4" py="4.5">
          <Intro title={copy.pageTitle}>{copy.intro}</Intro>
          <Section>
            <ListRow icon="Security" title={copy.points.signIn.title} subtitle={copy.points.signIn.text} />
            <ListRow icon="Wallet" title={copy.points.share.title} subtitle={copy.points.share.text} />
            <ListRow
              icon="CircleCheck"
              title={copy.points.control.title}
              subtitle={copy.points.control.text}
            />
          </Section>
          <Text variant="bodyS" color="secondary_1">
            {copy.consent}{' '}
            <TextLink variant="linkS" onPress={() => link.openInAppBrowser(link.zubFinancialLink)}>
              {copy.privacyPolicyLink}
            </TextLink>
            .
          </Text>
        </VStack>
      </ScrollView>
    </Screen>
  );
}
