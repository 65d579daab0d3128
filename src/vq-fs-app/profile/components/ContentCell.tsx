/*
 * Lays out one row of the personal details: a heading with up to two lines of text at the left,
 * and an edit link, children or both at the right.
 */
import type { PropsWithChildren } from 'react';
import { Box, HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';

interface ContentCellProps extends PropsWithChildren {
  title: string;
  /**
   * An empty string counts as missing: no text element is rendered for it, so its test ID is
   * absent too.
   */
  value?: string;
  subValue?: string;
  /**
   * Needed whenever the link is shown, since it is both the visible text and the start of the
   * spoken label, as in "Modifier, Numéro de téléphone".
   */
  editLabel?: string;
  update?: () => void;
  /**
   * Set to false for a row that brings its own control as children, such as a switch.
   */
  showUpdateText?: boolean;
  hasUnderline?: boolean;
  /**
   * The stem for the IDs of the parts: "profile-phone-number" gives "profile-phone-number-edit"
   * for the link.
   */
  testID: string;
}

/** A labelled value, with a link to change it or its children at the right. */
export const ContentCell = ({
  title,
  value,
  subValue,
  editLabel,
  update,
  showUpdateText = true,
  hasUnderline = true,
  testID,
  children,
}: ContentCellProps) => (
  <Box testID={getTestID(testID)}>
    <HStack py="4" space="3" alignItems="center">
      <VStack flex={1} space="1">
        <Text variant="labelMd" testID={getTestID(`${testID}-heading`)}>
          {title}
        </Text>
        {value ? (
          <Text color="secondary_1" testID={getTestID(`${testID}-text`)}>
            {value}
          </Text>
        ) : null}
        {subValue ? (
          <Text variant="bodyS" color="secondary_2" testID={getTestID(`${testID}-sub-text`)}>
            {subValue}
          </Text>
        ) : null}
      </VStack>
      <Box minWidth="20%" alignItems="flex-end">
        {showUpdateText && (
          <Pressable
            minWidth={44}
            minHeight={44}
            justifyContent="center"
            accessibilityRole="button"
            accessibilityLabel={`${editLabel}, ${title}`}
            testID={getTestID(`${testID}-edit`)}
            onPress={() => update?.()}
          >
            <Text variant="labelMd" color="base.alwaysRed">
              {editLabel}
            </Text>
          </Pressable>
        )}
        {children}
      </Box>
    </HStack>
    {hasUnderline && <Line marginY="0" />}
  </Box>
);
