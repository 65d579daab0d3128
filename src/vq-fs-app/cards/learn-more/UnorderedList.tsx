/*
 * Draws a list as a Box with a gap between its rows, and an Item for each entry. An Item's marker
 * is a bullet or an icon, depending on its position and list type.
 */
import type { ComponentProps } from 'react';
import { Box, HStack, Icons, Text } from '@/vq-design-system/src';

export const ListStylePosition = { INSIDE: 0, OUTSIDE: 1 } as const;

export const AcceptedListType = { Accepted: 'ACCEPTED', NotAccepted: 'NOTACCEPTED' } as const;

type ItemProps = ComponentProps<typeof Text> & {
  listStylePosition?: (typeof ListStylePosition)[keyof typeof ListStylePosition];
  listType?: (typeof AcceptedListType)[keyof typeof AcceptedListType];
};

function Item({ listStylePosition = ListStylePosition.INSIDE, listType, children, ...textProps }: ItemProps) {
  // OUTSIDE wins over listType: such an item gets a bullet in a column of its own, so wrapped
  // lines stay clear of it, and no icon.
  const isOutside = listStylePosition === ListStylePosition.OUTSIDE;
  if (!isOutside && !listType) return <Text {...textProps}>▪ {children}</Text>;
  return (
    <HStack columnGap={isOutside ? '0' : '2'}>
      {isOutside && <Text aria-hidden>{'  ▪  '}</Text>}
      {!isOutside && listType === AcceptedListType.Accepted && <Icons.CircleCheck color="success" />}
      {!isOutside && listType === AcceptedListType.NotAccepted && <Icons.Remove color="error" />}
      <Text flex={1} {...textProps}>
        {children}
      </Text>
    </HStack>
  );
}

export function UnorderedList(props: ComponentProps<typeof Box>) {
  // The props come after rowGap, so a caller can set another gap.
  return <Box rowGap="2" {...props} />;
}

UnorderedList.Item = Item;
