/*
 * Draws a table from plain row objects, with boxes that carry the table roles. The columns are
 * worked out once per render and used for head and body alike, so the cells line up whatever the
 * order of a row's own keys. Any other props go to the outer box and can override its look.
 */
import type { ComponentProps, ReactNode } from 'react';
import { wordsOf } from '@/kit/childrenText';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Pressable, Text } from '@/universal-components';

/** The cells, by their columns' keys. */
type Row = Record<string, ReactNode>;

interface TableProps extends ComponentProps<typeof Box> {
  table: { head: Row[]; body: Row[] };
  /** These columns come first. */
  columnOrder?: string[];
  onPressRow?: (row: Row) => void;
  /** Widens the second column. */
  isEarnedPointsTable?: boolean;
}

/**
 * The line under a row, also used to part the head from the body.
 */
const line = { borderBottomWidth: 1, borderColor: 'token.border-color-default' };

const withKeys = (rows: Row[]) =>
  rows.map((row, index) => ({ row, key: `row.${index}`, isLast: index === rows.length - 1 }));

export function Table({
  table: { head, body },
  columnOrder = [],
  onPressRow,
  isEarnedPointsTable,
  ...props
}: TableProps) {
  // The first head row decides the columns, or the first body row without a head. Keys missing
  // there are not drawn, so rows can carry extra data. The set keeps a key's first place: an order
  // of ['b'] with the keys a and b gives b, a.
  const columns = [...new Set([...columnOrder, ...Object.keys(head[0] ?? body[0] ?? {})])];
  const cellsOf = (row: Row, role: 'columnheader' | 'cell') =>
    columns.map((column, index) => (
      <Box
        key={column}
        role={role}
        flex={isEarnedPointsTable && index === 1 ? 1.5 : 1}
        justifyContent="center"
      >
        {wordsOf(row[column]) !== undefined ? <Text fontWeight="bold">{row[column]}</Text> : row[column]}
      </Box>
    ));
  return (
    <Box
      role="table"
      width="full"
      bg={Styles.color.cardBackground}
      borderWidth={1}
      borderColor="token.border-color-default"
      rounded="lg"
      shadow="1"
      {...props}
    >
      {withKeys(head).map(({ row, key, isLast }) => (
        <HStack key={key} role="row" px="2" py="3" {...(isLast && line)}>
          {cellsOf(row, 'columnheader')}
        </HStack>
      ))}
      {withKeys(body).map(({ row, key, isLast }) => {
        // The last row has no line, as the table's own border closes it.
        const look = { role: 'row', flexDirection: 'row', px: '2', py: '3', ...(!isLast && line) } as const;
        return onPressRow ? (
          <Pressable key={key} {...look} onPress={() => onPressRow(row)}>
            {cellsOf(row, 'cell')}
          </Pressable>
        ) : (
          <Box key={key} {...look}>
            {cellsOf(row, 'cell')}
          </Box>
        );
      })}
    </Box>
  );
}
