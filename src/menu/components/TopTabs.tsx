import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames } from '@/core/analytics/eventVocabulary';
import type { TabRecord } from '@/ui/tab-view/TabBar';
import { TabView } from '@/ui/tab-view/TabView';
import { Box, Pressable, Row, Text } from '@/vq-design-system/src';

export const topTabBarItemStyles = { minHeight: 53, paddingVertical: 0, marginTop: 6 } as const;

const SCROLLING_TAB_WIDTH = 113;

export const TopTabLabel = ({ label, focused }: { label: string; focused: boolean }) => (
  <Text
    variant="headingXs"
    textAlign="center"
    numberOfLines={1}
    color={focused ? 'primaryAccent_1' : 'secondary'}
  >
    {label}
  </Text>
);

export interface TopTab extends TabRecord {
  /** What the tab is called in analytics. */
  componentId: string;
}

/** Scrolls the active tab to the middle, so that its neighbours show that there are more. */
function useCentredTab(activeKey: string | undefined) {
  const bar = useRef<ScrollViewInstance>(null);
  const hasScrolled = useRef(false);
  const { width } = useWindowDimensions();
  const [layouts, setLayouts] = useState<Record<string, LayoutRectangle>>({});
  const active = activeKey ? layouts[activeKey] : undefined;
  const x = active && Math.max(0, active.x + (active.width - width) / 2);
  useEffect(() => {
    if (x === undefined) return;
    bar.current?.scrollTo({ x, animated: hasScrolled.current });
    hasScrolled.current = true;
  }, [x]);
  const measure = (key: string, layout: LayoutRectangle) => {
    // A covered screen reports a width of 0. The last measurement is still right when it returns.
    if (layout.width > 0) setLayouts((all) => ({ ...all, [key]: layout }));
  };
  return [bar, measure] as const;
}

interface TopTabBarProps {
  tabs: readonly TopTab[];
  activeKey: string | undefined;
  onChange: (key: string) => void;
  /** The tabs are as wide as their labels, instead of sharing the screen's width where it is wide enough. */
  scrolls?: boolean;
}

export function TopTabBar({ tabs, activeKey, onChange, scrolls = false }: TopTabBarProps) {
  const { logORXEvent } = useMParticleContext();
  const [bar, measure] = useCentredTab(activeKey);

  const press = ({ key, title, componentId }: TopTab) => {
    onChange(key);
    logORXEvent({
      name: CustomEventNames.CLICK_EVENT,
      type: EventTypes.Other,
      attributes: { component: ClickEventComponentNames.PRODUCT_SECTION_TABS, text: title, componentId },
    });
  };
  const row = (
    <Row accessibilityRole="tablist" flexGrow={1}>
      {tabs.map((tab) => (
        // `onLayout` isn't called for a tab that only moves. With the number of tabs in the key, all are measured
        // anew.
        <Box
          key={`${tab.key} of ${tabs.length}`}
          flexGrow={scrolls ? 0 : 1}
          minWidth={scrolls ? SCROLLING_TAB_WIDTH : undefined}
          onLayout={({ nativeEvent }) => measure(tab.key, nativeEvent.layout)}
        >
          <Pressable
            accessibilityRole="tab"
            accessibilityState={{ selected: tab.key === activeKey }}
            onPress={() => press(tab)}
            style={topTabBarItemStyles}
            justifyContent="center"
            px={scrolls ? '3' : '2'}
            borderBottomWidth={3}
            borderBottomColor={tab.key === activeKey ? 'primaryAccent_1' : 'transparent'}
          >
            <TopTabLabel label={tab.title} focused={tab.key === activeKey} />
          </Pressable>
        </Box>
      ))}
    </Row>
  );
  return (
    <Box bg="surface_2" borderBottomWidth={1} borderBottomColor="secondary_5">
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {row}
      </ScrollView>
    </Box>
  );
}

/** Tabs over pages that fill the screen. A page is built when it first shows, and then kept. */
export function TopTabs({ renderPage, ...bar }: TopTabBarProps & { renderPage: (key: string) => ReactNode }) {
  const { tabs, activeKey, onChange } = bar;
  return (
    <TabView
      fillsScreen
      tabs={tabs}
      activeTabIndex={tabs.findIndex(({ key }) => key === activeKey)}
      handleTabIndexChange={(index) => tabs[index] && onChange(tabs[index].key)}
      tabBar={<TopTabBar {...bar} />}
      renderScene={({ route }) => renderPage(route.key)}
    />
  );
}
