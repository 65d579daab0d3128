/*
 * Draws a card that is one large button and, if a menu handler is given, lays a second button over
 * its top right corner. The theme's look and the caller's props are merged first; the padding that
 * results both insets the card's content and places the menu button, so the two stay in line. The
 * menu handler also decides how much room the heading leaves and how many characters it keeps.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { kit } from '../../../kit';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Icons } from '../../icons/icons';
import { Card, type CardProps } from '../../primitives/card/Card';
import { Box } from '../../primitives/layout/Box';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';
import { Words } from '../words/Words';

export type WidgetProps = Omit<CardProps, '_container'> & {
  /**
   * Cut to 16 characters, or to 10 beside the menu button, before it is fitted to one line.
   */
  label: string;
  onPress?: PressableProps['onPress'];
  /** When given, a button for more options is shown. */
  onContextMenuPressed?: PressableProps['onPress'];
  /** The body. */
  children?: ReactNode;
  /**
   * Spread after the body's top margin, so it can replace that margin.
   */
  _container?: ComponentProps<typeof Box>;
  /**
   * Can change the position, the label and the touch area, but not the handler, the test id or the
   * focus style, which are set after it.
   */
  _contextMenu?: PressableProps;
};

/** A card that can be pressed, with a heading of one line. */
export function Widget({
  label,
  onPress,
  onContextMenuPressed,
  children,
  _container,
  _contextMenu,
  accessibilityRole = 'button',
  testID = 'widget',
  ...props
}: WidgetProps) {
  const { formatMessage } = useIntl();
  const outline = useFocusStyles();
  // The padding is taken out because it is needed twice: on the card and as the menu button's
  // distance from the top and right.
  const { p = '4.5', ...card } = kit.useLookProps('Widget', props) as CardProps;
  return (
    <Box>
      <Pressable accessibilityRole={accessibilityRole} onPress={onPress} testID={testID}>
        <Card p={p} {...card}>
          <Text
            variant="headingXs"
            textAlign="left"
            noOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.2}
            flexShrink={0}
            mr={onContextMenuPressed ? '5' : undefined}
            testID={`${testID}-header`}
          >
            {label.slice(0, onContextMenuPressed ? 10 : 16)}
          </Text>
          <Box mt="4" {..._container}>
            <Words variant="labelXs">{children}</Words>
          </Box>
        </Card>
      </Pressable>
      {/* Beside the card's own button, not within it: screen readers don't look inside a button. */}
      {onContextMenuPressed && (
        <Pressable
          position="absolute"
          top={p}
          right={p}
          accessibilityRole="button"
          accessibilityLabel={formatMessage({ id: 'openContextMenu' })}
          hitSlop={10}
          {..._contextMenu}
          onPress={onContextMenuPressed}
          testID={`${testID}-context-menu`}
          _focusVisible={{ ...outline, borderRadius: 2 }}
        >
          <Icons.MoreVertical variant="regular" color="secondary" />
        </Pressable>
      )}
    </Box>
  );
}
