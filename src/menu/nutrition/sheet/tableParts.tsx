/*
 * Holds the building blocks that the nutrition tables share, so that the app's own tables and the
 * editors' tables look the same.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { capitalize } from '@/core/utils/general';
import { Box, Row, Text } from '@/vq-design-system/src';

/**
 * The props come after the width, so a caller can override it.
 */
export const ContentWrapper = (props: ComponentProps<typeof Box>) => <Box width="100%" {...props} />;

/**
 * Level 3, because the item's name above the tables is a heading of level 2.
 */
export const TableHeader = ({ title, testID }: { title: string; testID?: string }) => (
  <Box testID={testID} pt="4.5" pb="2" borderBottomWidth={2} borderBottomColor="secondary">
    <Text variant="headingXs" accessibilityRole="header" aria-level={3}>
      {title}
    </Text>
  </Box>
);

/**
 * A nested row is indented and paler. `accessible` makes the row one element for screen readers,
 * so the label is read together with its value.
 */
type NutrientProps = PropsWithChildren<{ label: string; isNested?: boolean; testID?: string }>;

/** A row of a table; its children are the value. */
export const Nutrient = ({ label, isNested = false, testID = 'nutrient', children }: NutrientProps) => (
  <Row
    accessible
    testID={testID}
    py="2"
    columnGap="3"
    justifyContent="space-between"
    borderBottomWidth={1}
    borderBottomColor="secondary_5"
  >
    <Text
      variant="bodyMd"
      color={isNested ? 'secondary_1' : 'secondary'}
      pl={isNested ? '4' : '0'}
      flexShrink={1}
    >
      {capitalize(label)}
    </Text>
    <Row>{children}</Row>
  </Row>
);

/**
 * Several can stand side by side in one row, as a primary and an additional value do.
 */
export const NutrientValue = (props: PropsWithChildren<{ testID?: string }>) => (
  <Text variant="bodyMd" {...props} />
);
