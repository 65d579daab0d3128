/*
 * Draws a titled block of list items: an optional header row and sub-header, then the items with
 * separators between them, then a footer. It holds no state of its own. The items decide whether
 * the block appears at all, so a caller can render it without checking for an empty list first.
 */
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { Box, Header, HStack, Text } from '@/universal-components';
import Styles from '../legacy-styles/styles';

const Group = Box.withConfig({ bg: Styles.color.cardBackground });
const HeaderWrapper = HStack.withConfig({
  alignItems: 'center',
  px: '4',
  py: '2',
  space: '2',
});
const HeaderText = Header.withConfig({ flex: 1, marginBottom: '0' });
const SubHeaderText = Text.withConfig({ variant: 'copyTwo', px: '4', pb: '1' });
const Footer = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  borderBottomWidth: 1,
  borderBottomColor: '#dcdcdc',
});

interface ListItemGroupProps {
  items?: readonly ReactNode[];
  header?: string;
  headerAction?: ReactNode;
  subHeader?: string;
  footer?: ReactNode;
  /**
   * Gives heading level 3 instead of 2, and a header row at least 32 high instead of 48.
   */
  isNested?: boolean;
  /**
   * Drawn after each item but the last: three items get two.
   */
  ItemSeparator?: ReactNode;
  /** What the items are to a screen reader, such as a "radiogroup"; the header names it. */
  role?: ViewProps['role'];
  testID?: string;
}

export function ListItemGroup({
  items,
  header,
  headerAction,
  subHeader,
  footer,
  isNested = false,
  ItemSeparator,
  role,
  testID = 'list-item-group',
}: ListItemGroupProps) {
  // Without items the header, sub-header and footer go too.
  if (!items?.length) return null;
  // The boxes are keyed by position, so after a reordering an item without a key of its own can
  // take over the state held at that place. The footer lies inside the box that carries the role.
  return (
    <Group testID={testID}>
      {header || headerAction ? (
        <HeaderWrapper minHeight={isNested ? 32 : 48}>
          <HeaderText
            testID="list-item-group-header"
            variant={isNested ? 'headerFour' : 'headerThree'}
            aria-level={isNested ? 3 : 2}
          >
            {header}
          </HeaderText>
          {headerAction}
        </HeaderWrapper>
      ) : null}
      {subHeader ? <SubHeaderText>{subHeader}</SubHeaderText> : null}
      <Box testID="list-item-group-items" {...(role && { role, accessibilityLabel: header })}>
        {items.map((item, index) => (
          <Box key={`list-item-group-items-${index}`}>
            {item}
            {index < items.length - 1 && ItemSeparator}
          </Box>
        ))}
        {footer ? <Footer testID="list-item-group-footer">{footer}</Footer> : null}
      </Box>
    </Group>
  );
}
