/*
 * A bordered row with a bold label and trailing icons that logs each press under its label before
 * handing it on. The logged name is the displayed text, so it follows the guest's language.
 */
import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { Pressable, Text } from '@/universal-components';

const Row = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '2',
  px: '4',
  py: '2',
  minHeight: 56,
  bg: 'white',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 4,
});

interface AddNewCardProps {
  text: string;
  /**
   * Component types, not elements: the row creates them itself, without props, keyed by their
   * position.
   */
  icons: readonly ComponentType[];
  onPress?: (event: GestureResponderEvent) => void;
}

export function AddNewCard({ text, icons, onPress }: AddNewCardProps) {
  const { logEvent } = useMParticleContext();
  const press = (event: GestureResponderEvent) => {
    // Logged first and unconditionally, so a press counts even when no handler was given.
    logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, { name: text });
    onPress?.(event);
  };
  return (
    <Row role="button" onPress={press} testID="add-new-prepaid-card">
      <Text flex={1} fontWeight="bold">
        {text}
      </Text>
      {icons.map((CardIcon, index) => (
        <CardIcon key={index} />
      ))}
    </Row>
  );
}
