/*
 * Tells a guest that access is frozen, and offers the support chat or a way out. Closing and going
 * back share one handler, which returns to the splash screen with an event. Only the chat row
 * navigates by itself.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { Intro } from '../../components/content/Intro';
import { ListRow } from '../../components/content/ListRow';
import { Section } from '../../components/content/Section';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { AuthFlowEmitterEvent } from '../../session/authEmitter';
import { useReturnToSplash } from '../../session/useReturnToSplash';

/** For a guest whose access is frozen. */
export function AccountAccessScreen() {
  const copy = getCopy().accountAccessScreen;
  const navigation = useFsNavigation();
  // The lock screen calls this without an event. Here the event has to say that the guest is
  // closing the flow.
  const returnToSplash = useReturnToSplash();
  // Leaves for the host, because a new start-up would be refused and lead back to this screen.
  const leave = () => returnToSplash(AuthFlowEmitterEvent.FromSignInClose);
  // Without this, going back would skip `leave` and its event.
  useBackHandler(leave);

  // The header has no back button, so its close button must call `leave` itself.
  return (
    <BaseScreen
      testID={getTestID('account-access-screen')}
      variant="standard"
      title={copy.title}
      paddingX="4"
      noBackButton
      shouldNavigateOnClose={false}
      onPressClose={leave}
    >
      <VStack space="4.5">
        <VStack space="2">
          <Intro title={copy.heading}>{copy.bodyContent1}</Intro>
          <Text variant="bodyMd" color="secondary_1">
            {copy.bodyContent2}
          </Text>
        </VStack>
        <Section title={copy.supportText}>
          <ListRow
            testID={getTestID('chat-with-us')}
            icon="Chat"
            title={copy.chatWithUs}
            onPress={() => navigation.navigate('Chatbot')}
          />
        </Section>
      </VStack>
    </BaseScreen>
  );
}
