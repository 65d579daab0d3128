/*
 * Draws a row of equally wide tabs and reports a press by the tab's index. It keeps no state: the
 * owner passes activeTabIndex and changes it in answer to onTabPress.
 */
import { Box, HStack, Pressable, Text } from '@/universal-components';
import { CAMPAIGN_BAR_COLOR, type TabViewColor, tabViewColors } from './tabViewColors';

export interface TabRecord {
  /**
   * Must be unique in the row, as it serves as React key and in the test ID. SceneMap also finds
   * the page by it.
   */
  key: string;
  title: string;
  subTitle?: string;
  disabled?: boolean;
}

interface TabBarProps {
  tabs: readonly TabRecord[];
  activeTabIndex: number;
  onTabPress: (index: number) => void;
  color: TabViewColor;
  isLLTW: boolean;
}

/** In the prize campaign the weight of the label tells the active tab, elsewhere the line alone. */
const campaignLabel = (isActive: boolean) => ({
  fontWeight: isActive ? 'bold' : 'normal',
  opacity: isActive ? 1 : 0.6,
});

export function TabBar({ tabs, activeTabIndex, onTabPress, color, isLLTW }: TabBarProps) {
  const colors = tabViewColors[color];
  return (
    <HStack
      accessibilityRole="tablist"
      bg={isLLTW ? CAMPAIGN_BAR_COLOR : colors.bar}
      borderBottomWidth={1}
      borderColor="token.border-color-default"
    >
      {tabs.map(({ key, title, subTitle, disabled = false }, index) => {
        const isActive = index === activeTabIndex;
        const label = {
          variant: 'copyOne',
          textAlign: 'center',
          maxFontSizeMultiplier: 1.2,
          color: disabled ? colors.disabledLabel : colors.label,
        } as const;
        // A disabled tab stays pressable but its handler does nothing; accessibilityState tells
        // screen readers. The line at the foot is drawn for each tab, transparent if inactive, so
        // titles don't shift when the tab changes.
        return (
          <Pressable
            key={key}
            flex={1}
            minHeight="48px"
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive, disabled }}
            onPress={() => !disabled && onTabPress(index)}
            testID={`tab-${key}`}
          >
            <Box flex={1} alignItems="center" justifyContent="center" py="2">
              <Text {...label} fontWeight="bold" {...(isLLTW && campaignLabel(isActive))}>
                {title}
              </Text>
              {subTitle && <Text {...label}>{subTitle}</Text>}
            </Box>
            <Box height="3px" bg={isActive ? colors.indicator : 'transparent'} />
          </Pressable>
        );
      })}
    </HStack>
  );
}
