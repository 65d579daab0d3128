/*
 * Holds the styled pieces that the sign-up fields share. Each field wraps itself in
 * `FieldContainer`, whose bottom margin sets the distance to the next. The store input and its
 * text both take `disabled`, so a caller has to pass it to each of them.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Text } from '@/universal-components';

export const Disclaimer = Text.withConfig({ variant: 'copyTwo', mb: '4' });
export const ButtonWrapper = Box.withConfig({ mt: '4' });
export const MarketDisclaimer = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });
export const SignUpContainer = Box.withConfig({});
export const FieldContainer = Box.withConfig({ mb: '4' });
export const ErrorMessage = Text.withConfig({ variant: 'copyOne', color: Styles.color.error });

interface FavoriteStoreInputState {
  hasError?: boolean;
  disabled?: boolean;
}

/**
 * The error colours the border and `disabled` the background, so both states can show together.
 */
export const StyledFavoriteStoreInput = HStack.withConfig<FavoriteStoreInputState>(
  ({ hasError, disabled }) => ({
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    px: '4',
    rounded: '2xl',
    borderWidth: 2,
    borderColor: hasError ? '#D14545' : '#b2b2b2',
    bg: disabled ? 'token.background-input-disabled' : 'white',
  }),
);

export const FavoriteInputText = Text.withConfig<{ disabled?: boolean }>(({ disabled }) => ({
  variant: 'copyTwo',
  flexShrink: 1,
  color: disabled ? 'token.text-disabled' : 'token.text-default',
}));
