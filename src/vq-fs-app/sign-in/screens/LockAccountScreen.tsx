/*
 * Tells a guest that the account is locked, in one of two versions that depend on `lockedReason`.
 * A lock for security shows how to recover access and links to the questions and answers. Too many
 * attempts leads to a password reset or a live chat instead. Both versions have the support row
 * and the button that leads home.
 */
import { Icons, Text, VStack } from '@/vq-design-system/src';
import { Intro } from '../../components/content/Intro';
import { ListRow } from '../../components/content/ListRow';
import { Section } from '../../components/content/Section';
import { TextLink } from '../../components/controls/TextLink';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { financialSiteUrl } from '../../links/webSites';
import { HOST_HOME } from '../../navigation/routes';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { useReturnToSplash } from '../../session/useReturnToSplash';

export function LockAccountScreen() {
  const copy = getCopy().lockAccountScreen;
  const navigation = useFsNavigation();
  const returnToSplash = useReturnToSplash();
  // Reason 1 is a lock for security. Reason 0 and a missing reason both become false, so the
  // sign-in screen can open this one without parameters and get the text about too many attempts.
  // Any further reason with a number other than 0 would show the security version.
  const isForSecurity = Boolean(useFsParams('AccountLocked').lockedReason);
  // Only `fsCognitoUser` counts here. A guest known just as `vqCognitoUser` is still signed out
  // and gets the host's home.
  const isSignedIn = Boolean(useUser().fsCognitoUser);

  // The mini-app's home is only for a guest who has signed in.
  const goHome = () =>
    isSignedIn ? navigation.navigate('home', { isRefresh: true }) : navigation.navigate(HOST_HOME);

  // Closing goes to the splash screen, while the footer button goes to one of the two homes.
  return (
    <BaseScreen
      testID="Account Locked"
      variant="standard"
      title={copy.title}
      paddingX="4"
      noBackButton
      shouldNavigateOnClose={false}
      onPressClose={() => returnToSplash()}
      noFooter={false}
      footerButtonText={copy.returnHome}
      onFooterButtonPress={goHome}
    >
      <VStack space="4.5">
        <Intro title={copy.heading}>{isForSecurity ? copy.securityReasons : copy.tooManyAttempts}</Intro>
        {isForSecurity ? (
          <Text testID="Recover Access" variant="bodyMd">
            {copy.recoverAccess}
          </Text>
        ) : (
          <Text variant="bodyMd">
            {copy.tryLaterOr}{' '}
            <TextLink testID="Reset Password" to="ForgotPasswordStep1Password">
              {copy.resetPassword}
            </TextLink>
            .
          </Text>
        )}
        <Section title={copy.getSupport}>
          <ListRow icon="Telephone" title={copy.talkToUs} onPress={() => navigation.navigate('Chatbot')} />
          {isForSecurity ? (
            <ListRow
              testID="Frequently Asked Questions"
              icon="Info"
              title={copy.faq}
              right={<Icons.ExternalLink />}
              onPress={() =>
                navigation.navigate('inAppBrowser', { url: financialSiteUrl(copy.faqLink), title: copy.faq })
              }
            />
          ) : (
            <ListRow
              testID="Live Chat"
              icon="Monitor"
              title={copy.liveChat}
              onPress={() => navigation.navigate('Chatbot')}
            />
          )}
        </Section>
      </VStack>
    </BaseScreen>
  );
}
