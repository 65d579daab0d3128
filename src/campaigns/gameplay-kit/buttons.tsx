/*
 * Draws the buttons of the campaign's screens in fixed colours and logs their presses. One helper
 * turns a ground and an ink colour into the props for a button's states. Both buttons spread those
 * first and the caller's remaining props last, so a caller can override the look. The press
 * handler and the loading flag are taken out beforehand, and the handler runs inside a wrapper
 * that also does the logging.
 */
import type { ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { logFailure } from '@/core/logging/logFailure';
import { getTextFromChildren } from '@/kit/childrenText';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Center, HStack, Text } from '@/universal-components';
import { Button } from '@/vq-design-system/src';
import { DARK_BRAND_COLOR, GOLD } from './colors';
import { displayFont, onRed } from './parts';

type ButtonProps = ComponentProps<typeof Button> & { isLoading?: boolean };

/** Fixed colours, since the campaign's red ground is the same in dark mode. */
function filled(color: string, ink: string, isLoading?: boolean) {
  // Hover, press and disabled repeat this ground, border and ink, so those states differ in
  // opacity alone.
  const look = { backgroundColor: color, borderColor: color, _text: { color: ink } };
  // Disabled dims the button to 0.4, except while it is loading: then it keeps full opacity, so
  // the spinner stays clear.
  return {
    ...look,
    variant: 'secondary',
    showSpinner: isLoading,
    loadingColor: ink,
    _hover: look,
    _pressed: { ...look, opacity: 0.85 },
    _disabled: { ...look, opacity: isLoading ? 1 : 0.4 },
  } as const;
}

/**
 * The minimum width equals the height, so a single digit sits in a circle and a longer count
 * widens it to a pill.
 */
export const RollsRemainingBadge = ({ rollsRemaining }: { rollsRemaining: number | string }) => (
  <Center
    testID="rolls-remaining-badge"
    minWidth="34px"
    height="34px"
    px="2"
    rounded="full"
    bg={DARK_BRAND_COLOR}
  >
    <Text {...onRed} {...displayFont} fontSize="lg">
      {rollsRemaining}
    </Text>
  </Center>
);

export interface GameplayButtonProps extends ButtonProps {
  /** Gold, with the rolls left before its label. */
  isRollButton?: boolean;
  rollsRemaining?: number | string;
  hasRollCount?: boolean;
  /** A press is logged under this name. */
  eventName?: string;
}

export function GameplayButton({
  onPress,
  isRollButton = false,
  rollsRemaining = '-',
  hasRollCount = true,
  eventName,
  isLoading,
  children,
  ...props
}: GameplayButtonProps) {
  const { logEvent } = useMParticleContext();
  // The caller's handler runs before the logging here, and a press without an event name isn't
  // logged.
  const press = (event: GestureResponderEvent) => {
    onPress?.(event);
    if (eventName) logEvent(eventName, EventTypes.Other);
  };
  if (!isRollButton) {
    return (
      <Box alignItems="center">
        <Button
          {...filled(Styles.color.white, Styles.color.primary, isLoading)}
          width="200px"
          onPress={press}
          {...props}
        >
          {children}
        </Button>
      </Box>
    );
  }
  return (
    <Button
      {...filled(GOLD, Styles.color.black, isLoading)}
      shadow={2}
      height={55}
      minWidth="180px"
      borderRadius={12}
      pl={20}
      pr={hasRollCount ? 35 : 20}
      onPress={press}
      {...props}
    >
      <HStack space="3" alignItems="center" justifyContent="space-between">
        {hasRollCount && <RollsRemainingBadge rollsRemaining={rollsRemaining} />}
        {children}
      </HStack>
    </Button>
  );
}

interface GameplayWhiteButtonProps extends ButtonProps {
  eventName?: string;
  eventType?: EventTypes;
  eventAttributes?: Record<string, string>;
}

export function GameplayWhiteButton({
  eventName,
  eventType = EventTypes.Navigation,
  eventAttributes,
  onPress,
  isLoading,
  children,
  ...props
}: GameplayWhiteButtonProps) {
  const { logEvent } = useMParticleContext();
  const press = (event: GestureResponderEvent) => {
    const name = eventName ?? CustomEventNames.BUTTON_CLICK;
    // Without an event name, the event is a generic button click that carries the label's text as
    // its Name. The caller's attributes come last, so they can replace Name.
    const attributes = { Name: eventName ?? getTextFromChildren(children), ...eventAttributes };
    // Logging comes before the caller's handler, so an error thrown by it has to be caught here or
    // the press would do nothing.
    try {
      logEvent(name, eventType, attributes);
    } catch (error) {
      logFailure('A press in the campaign could not be logged', 'warn')(error);
    }
    onPress?.(event);
  };
  return (
    <Button
      {...filled(Styles.color.white, Styles.color.red, isLoading)}
      width="156px"
      testID="gameplay-button"
      onPress={press}
      {...props}
    >
      {children}
    </Button>
  );
}
