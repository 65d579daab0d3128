/*
 * Draws a short label with a pencil beside it, the two forming one button.
 */
import { Button, HStack, Icon, Text } from '@/universal-components';

const EditButton = Button.withConfig({ variant: 'ghost', px: '0', _web: { cursor: 'pointer' } });
const ButtonContent = HStack.withConfig({ justifyContent: 'flex-end', alignItems: 'center' });

/**
 * A longer label is cut to one line.
 */
export const Label = Text.withConfig({
  variant: 'copyTwo',
  numberOfLines: 1,
  fontSize: 'xs',
  color: 'token.icon-default',
  mr: '$3',
});

interface ClickableTextWithPencilProps {
  label: string;
  accessibilityLabel: string;
  onPress: () => void;
}

/**
 * The rest of the props, the press handler and the accessibility label, go to the button, while
 * the label is both the visible text and the icon's title.
 */
export default function ClickableTextWithPencil({ label, ...props }: ClickableTextWithPencilProps) {
  return (
    <EditButton testID="clickable-text-with-pencil" {...props}>
      <ButtonContent>
        <Label>{label}</Label>
        <Icon variant="edit" size="13px" color="token.icon-default" title={label} />
      </ButtonContent>
    </EditButton>
  );
}
