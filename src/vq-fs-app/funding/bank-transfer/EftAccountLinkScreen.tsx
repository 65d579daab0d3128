/*
 * Explains to a guest how linking a bank account for deposits works, and starts the link from the
 * footer button. The route supplies the token for that button and the route to return to.
 * Alongside this, the customer is fetched again on mount, and the funds token is looked up
 * whenever focus changes. If that lookup finds a link still pending, the guest is moved to the
 * loader with the looked-up token instead of the one from the route.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { useCustomerContext, useFetchCustomer } from '../../accounts/useFetchCustomer';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getFundToken } from '../../api/banking/bankLink';
import { AccountType } from '../../api/table/banking/accounts';
import { FundsTokenStatus } from '../../api/table/banking/bankLink';
import { ListStylePosition, UnorderedList } from '../../cards/learn-more/UnorderedList';
import { Intro } from '../../components/content/Intro';
import { TextLink } from '../../components/controls/TextLink';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { ExitConfirmationVariant } from '../../components/screen/exitConfirmationVariant';
import { Screen } from '../../components/screen/Screen';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { privacyPolicyUrl } from '../../links/webSites';
import { navigateTo, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';

/**
 * Shared by the lookup, the loader and the link flow, so a pending link that is found belongs to
 * the same kind of account the button would link.
 */
const accountType = AccountType.deposit;

/** A link that is still being processed is waited for, not started again. */
function useWaitForPendingLink() {
  const navigation = useFsNavigation();
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again whenever the focus changes
  useEffect(() => {
    // Coming back to this screen changes isFocused, so the status is asked for again. A failed
    // lookup is logged and nothing else happens: the guest stays here and can still press the
    // button.
    accepted(getFundToken(accountType)).then(({ token, status }) => {
      // Both parts are needed to move on. A token with the status Linked leaves the guest on this
      // page, and so does a Pending status without a token.
      if (!token || status !== FundsTokenStatus.Pending) return;
      navigation.navigate('accountLinkLoader', {
        token,
        loginId: '',
        routeBack: 'eftComposeScreen',
        accountType,
      });
    }, logFsFailure('Unable to get funds token:'));
  }, [isFocused, navigation]);
}

export function EftAccountLinkScreen() {
  const navigation = useFsNavigation();
  const { token, routeBack } = useFsParams('eftAccountLink');
  const { customer } = useCustomerContext();
  const { fetchCustomer } = useFetchCustomer();
  // The effect event reads the latest fetchCustomer without being a dependency, so the effect
  // below can keep an empty list and run on mount instead of each time fetchCustomer changes.
  const refreshCustomer = useEffectEvent(() => fetchCustomer());
  useEffect(() => refreshCustomer(), []);
  useWaitForPendingLink();

  const copy = getCopy().EftAccountLinkScreen;
  // The customer can be undefined until it has been read, and then the language alone decides. A
  // Quebec customer who uses the app in English still gets true here.
  const url = privacyPolicyUrl(Boolean(customer?.isQuebecUser) || getLanguage() === Language.Fr);
  return (
    <Screen
      header={
        <Header
          title={copy.headerTitle}
          hideSecondaryHeader
          showChatbotButton
          exitConfirmationVariant={ExitConfirmationVariant.SecurityDeposit}
          to="eftComposeScreen"
          onBackPress={() => navigateTo(navigation, { route: routeBack, params: {} })}
        />
      }
      footer={
        <Footer
          label={copy.ctaLabel}
          onPress={() => navigation.navigate('flinksAccount', { token, routeBack, accountType })}
        />
      }
    >
      <VStack space="4">
        <Intro title={copy.pageTitle}>{copy.description1}</Intro>
        <UnorderedList>
          <Text variant="labelMd">{copy.description2}</Text>
          {[copy.description2Bullet1, copy.description2Bullet2].map((text) => (
            <UnorderedList.Item key={text} listStylePosition={ListStylePosition.OUTSIDE}>
              {text}
            </UnorderedList.Item>
          ))}
        </UnorderedList>
        <Text>{copy.description3}</Text>
        <Text variant="bodyS" color="secondary_1">
          {copy.zubFinancialText}{' '}
          <TextLink variant="linkS" onPress={() => navigation.navigate('inAppBrowser', { url })}>
            {copy.zubFinancialLinkText}
          </TextLink>{' '}
          {copy.zubFinancialText2}
        </Text>
      </VStack>
    </Screen>
  );
}
