/*
 * Draws the row that offers to add a card: an icon and a label in one colour, at least as tall as
 * the rows of payment methods it stands among. The press goes straight to the caller.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Icon, Pressable, primitive, Text } from '@/universal-components';
import { PAYMENT_METHOD_OPTION_HEIGHT } from './PaymentMethodOption';

/**
 * The value and the type share one name, so a single export serves as both.
 */
export const HoverTheme = { DARK: 'DARK', LIGHT: 'LIGHT' } as const;
export type HoverTheme = keyof typeof HoverTheme;

/**
 * Needs an entry for each `HoverTheme`, as the icon and the label both look their colour up here.
 */
const COLORS = { DARK: primitive.vq.$coffeeBrown, LIGHT: Styles.color.secondary };

interface AddNewCardLinkProps {
  hoverTheme?: HoverTheme;
  onPress: () => void;
  children: string;
}

export const AddNewCardLink = ({ hoverTheme = HoverTheme.DARK, onPress, children }: AddNewCardLinkProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    minHeight={PAYMENT_METHOD_OPTION_HEIGHT}
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap="2"
    px="4"
    testID="add-new-card-link"
  >
    <Icon variant="add" size={20} color={COLORS[hoverTheme]} />
    <Text fontWeight="bold" flexShrink={1} color={COLORS[hoverTheme]}>
      {children}
    </Text>
  </Pressable>
);
