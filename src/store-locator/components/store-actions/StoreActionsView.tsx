/*
 * Draws the row of round action buttons and, below it, an optional alert. Each button keeps its
 * own state for the day picker. With the future ordering flag on, a press only opens the picker,
 * and the action runs when the guest confirms there. With the flag off, the press runs the action
 * directly.
 */
import { useId, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { StoreCardButtonOptions } from '@/core/flags/flagVariations';
import noop from '@/core/utils/noop';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box, Center, HStack, Icon, Pressable, Text } from '@/universal-components';
import { PickFutureTimeModal } from './PickFutureTimeModal';

/**
 * The `Record` type makes the build fail when an option has no icon.
 */
export const ACTION_BUTTON_ICONS: Record<StoreCardButtonOptions, string> = {
  info: 'infoFill',
  offers: 'offer',
  order: 'vqOrder',
};

export interface StoreActionOption {
  id: string;
  text: string;
  icon: string;
  disabled?: boolean;
  loading: boolean;
  onClick: () => void;
}

/**
 * Shared by the button and its loading state, so the row keeps its size when one replaces the
 * other. `as const` keeps the words as literal types, which typed style props need.
 */
const disc = {
  size: 54,
  rounded: 'full',
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'token.background-button-primary-default',
} as const;
/**
 * Used for hover and press alike. A press also shrinks the button to 95 percent.
 */
const highlighted = { bg: 'token.background-button-primary-hover' };

interface StoreActionsButtonProps {
  text: string;
  icon: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
}

export function StoreActionsButton({
  text,
  icon,
  onPress = noop,
  disabled = false,
  loading = false,
}: StoreActionsButtonProps) {
  // The picker stands outside the choice between spinner and button, so it stays mounted while the
  // action loads.
  const asksForDay = useFlag(LaunchDarklyFlag.ENABLE_FUTURE_ORDERING);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // `useId` gives each button on the page its own native id.
  const id = `store-action-button${useId()}`;

  // While loading there is nothing to press, so the action can't be started twice. In the disabled
  // state the grey background is spread after `disc`, because the later prop wins. The text below
  // is hidden from screen readers, which already get it as the label of the button or spinner.
  return (
    <Box flex={1} maxWidth="32" alignItems="center" testID="store-action-button-container">
      {loading ? (
        <Center {...disc}>
          <LoadingAnimation size="sm" color="token.text-reversed" accessibilityLabel={text} />
        </Center>
      ) : (
        <Pressable
          {...disc}
          {...(disabled && { bg: 'token.background-checkbox-disabled' })}
          nativeID={id}
          accessibilityRole="button"
          accessibilityLabel={text}
          dd-action-name={text}
          isDisabled={disabled}
          hitSlop={10}
          _hover={highlighted}
          _pressed={{ ...highlighted, style: { transform: [{ scale: 0.95 }] } }}
          onPress={asksForDay ? () => setIsPickerOpen(true) : onPress}
          testID="store-action-button"
        >
          <Icon
            variant={icon}
            size="8"
            color={disabled ? 'token.text-disabled' : 'token.icon-button-primary'}
          />
        </Pressable>
      )}
      <Text
        aria-hidden
        mt="1"
        variant="copyTwo"
        bold
        fontFamily="heading"
        textAlign="center"
        color={disabled || loading ? 'token.text-disabled' : 'token.text-default'}
        testID="store-action-text"
      >
        {text}
      </Text>
      {asksForDay ? (
        <PickFutureTimeModal
          isOpen={isPickerOpen}
          onClose={() => setIsPickerOpen(false)}
          onPickupTimeCallback={() => {
            // The action runs only on this path. Closing the sheet in another way just resets
            // `isPickerOpen`.
            onPress();
            setIsPickerOpen(false);
          }}
        />
      ) : null}
    </Box>
  );
}

export const StoreActionsCard = HStack.withConfig({
  width: 'full',
  justifyContent: 'center',
  px: '4',
  py: '3',
});

export const StoreActionsError = ({ message }: { message: string }) => (
  <HStack
    space="2"
    px="4"
    py="2"
    alignItems="center"
    justifyContent="center"
    bg="token.background-inline-alert"
  >
    <Icon variant="error" size={14} color="token.text-default" />
    <Text flexShrink={1} variant="copyTwo" fontWeight="medium" color="token.text-default">
      {message}
    </Text>
  </HStack>
);

/**
 * The id is taken out as the React key and `onClick` is handed on as `onPress`. The rest of an
 * option must match the props of `StoreActionsButton`.
 */
export const StoreActionsView = ({
  options,
  message,
}: {
  options: readonly StoreActionOption[];
  message?: string;
}) => (
  <Box bg="token.background-default">
    <StoreActionsCard>
      {options.map(({ id, onClick, ...option }) => (
        <StoreActionsButton key={id} {...option} onPress={onClick} />
      ))}
    </StoreActionsCard>
    {message ? <StoreActionsError message={message} /> : null}
  </Box>
);
