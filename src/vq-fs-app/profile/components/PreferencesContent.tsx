/*
 * Renders a pressable menu row with an optional icon, a title that takes the free width and a
 * chevron, used by the preferences menu and the list of documents.
 */
import type { ComponentProps, ReactNode } from 'react';
import { HStack, Icons, Pressable, Text } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';

interface PreferencesContentProps {
  title: string;
  /**
   * Called without the press event, so a handler can't come to depend on it.
   */
  onPress: () => void;
  icon?: ReactNode;
  /**
   * Callers turn this off for the last row of a card.
   */
  hasUnderline?: boolean;
  textVariant?: ComponentProps<typeof Text>['variant'];
  testID: string;
}

/** A row of a menu. */
export const PreferencesContent = ({
  title,
  onPress,
  icon,
  hasUnderline = true,
  textVariant = 'labelMd',
  testID,
}: PreferencesContentProps) => (
  <Pressable
    accessibilityRole="button"
    _pressed={{ opacity: 0.7 }}
    testID={getTestID(testID)}
    onPress={() => onPress()}
  >
    <HStack minHeight={56} py="3" space="3" alignItems="center">
      {icon}
      <Text flex={1} variant={textVariant} testID={getTestID(`${testID}-text`)}>
        {title}
      </Text>
      <Icons.ChevronRight color="secondary_2" />
    </HStack>
    {hasUnderline && <Line marginY="0" />}
  </Pressable>
);
