/*
 * Draws the pressable row of an accordion. The accordion clones it with `toggleContentHandler` and
 * `isExpanded`, so a press flips the section and readers hear its state; without a handler a press
 * does nothing.
 */
import { useIntl } from 'react-intl';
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

export function AccordionHeader({
  testID = 'accordion-header',
  accessibilityRole = 'button',
  accessibilityHint,
  toggleContentHandler,
  isExpanded,
  ...props
}: AccordionHeaderProps) {
  // Needs an intl provider above, even when the caller passes a hint of its own.
  const { formatMessage } = useIntl();
  return (
    <Pressable
      {...props}
      testID={testID}
      accessibilityRole={accessibilityRole}
      accessibilityHint={accessibilityHint ?? formatMessage({ id: 'accordionHint' })}
      accessibilityState={{ expanded: isExpanded }}
      onPress={() => toggleContentHandler?.()}
      _focusVisible={useFocusStyles()}
    />
  );
}
