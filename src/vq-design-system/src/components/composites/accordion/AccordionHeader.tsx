import { useFocusStyles } from '../../../theme/focusStyles';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';

export type AccordionHeaderProps = Pick<
  PressableProps,
  'children' | 'testID' | 'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  /** Supplied by the accordion. */
  toggleContentHandler?: () => void;
  isExpanded?: boolean;
};

export const AccordionHeader = ({
  testID = 'accordion-header',
  accessibilityRole = 'button',
  accessibilityHint = 'Press to expand or collapse',
  toggleContentHandler,
  isExpanded,
  ...props
}: AccordionHeaderProps) => (
  <Pressable
    {...props}
    testID={testID}
    accessibilityRole={accessibilityRole}
    accessibilityHint={accessibilityHint}
    accessibilityState={{ expanded: isExpanded }}
    onPress={() => toggleContentHandler?.()}
    _focusVisible={useFocusStyles()}
  />
);
