/*
 * Supplies the pieces from which a collapsible list of payment methods is put together. None of
 * them keeps state: the toggle is told whether the list is collapsed and only reports a press, so
 * the list that uses it has to flip the flag and show or hide its rows.
 */
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import Styles from '@/ui/legacy-styles/styles';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { Box, Icon, Pressable } from '@/universal-components';
import { PAYMENT_METHOD_OPTION_HEIGHT } from './PaymentMethodOption';

// The frame, the toggle and the icons of a list of methods that opens, for both layers.

export const PaymentMethodSelect = Box.withConfig({
  width: 'full',
  bg: Styles.color.cardBackground,
  borderWidth: 1,
  borderColor: Styles.color.grey.four,
  borderRadius: Styles.borderRadius,
  overflow: 'hidden',
});

/**
 * Lifts the toggle out of the layout and over its parent's top right corner, so the row beneath
 * must keep that space free.
 */
export const ToggleWrapper = Box.withConfig({ position: 'absolute', top: 0, right: 0 });

/**
 * Its height is a row's minimum, which centres the icon on a first row of that height. Both
 * `aria-expanded` and the rotation are the inverse of `collapsed`, so what is announced and what
 * is seen agree.
 */
export const DisplayToggle = ({ collapsed, onPress }: { collapsed: boolean; onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel={useIntl().formatMessage({ id: 'togglePaymentMethods' })}
    aria-expanded={!collapsed}
    onPress={onPress}
    width={48}
    height={PAYMENT_METHOD_OPTION_HEIGHT}
    alignItems="center"
    justifyContent="center"
    testID="display-toggle-payment-method"
  >
    <RotateAnimatedView isRotated={!collapsed}>
      <Icon
        variant="select"
        size={24}
        color="token.icon-form-input-action"
        {...hiddenAccessibilityPlatformProps}
      />
    </RotateAnimatedView>
  </Pressable>
);

export const StyledAddNewCreditCardIcon = () => <Icon variant="defaultCard" size="8" />;
export const StyledAddPaymentMethodIcon = () => <Icon variant="addCard" size="8" />;
