/*
 * Lays out a centred notice from a picture, a translated heading and, if given, a text and a
 * button. The content grows to the full height so that it sits in the middle, yet it can still
 * scroll when the screen is too short for it.
 */
import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import type { MessageId } from '@/core/locale/messageId';
import type { Destination } from '@/core/navigation/destination';
import ActionButton from '@/ui/buttons/ActionButton';
import { Text, VStack } from '@/vq-design-system/src';

interface TabNoticeProps {
  picture: ReactElement;
  /**
   * The texts are message ids, which are translated here, so callers don't pass finished strings.
   */
  heading: MessageId;
  headingTestID?: string;
  text?: MessageId;
  /**
   * `to` and `onPress` are both handed to the button, so an action can navigate, run a callback or
   * do both.
   */
  action?: { label: MessageId; to?: Destination; onPress?: () => void };
}

/** Says why a tab has no orders to show, and what to do next. */
export function TabNotice({ picture, heading, headingTestID, text, action }: TabNoticeProps) {
  const { formatMessage } = useIntl();
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
      <VStack space="4" px="4.5" py="4" alignItems="center">
        {picture}
        <Text variant="headingMd" textAlign="center" accessibilityRole="header" testID={headingTestID}>
          {formatMessage({ id: heading })}
        </Text>
        {text && (
          <Text variant="bodyMd" color="secondary_1" textAlign="center">
            {formatMessage({ id: text })}
          </Text>
        )}
        {action && (
          <ActionButton to={action.to} onPress={action.onPress} minWidth={160}>
            {formatMessage({ id: action.label })}
          </ActionButton>
        )}
      </VStack>
    </ScrollView>
  );
}
