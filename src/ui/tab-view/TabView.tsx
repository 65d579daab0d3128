import type { ComponentType, ReactNode } from 'react';
import { Keyboard, PanResponder, StyleSheet, View } from 'react-native';
import { OnceShown } from '../lazy/OnceShown';
import { TabBar, type TabRecord } from './TabBar';
import type { TabViewColor } from './tabViewColors';

interface Scene {
  route: TabRecord;
}

interface TabViewProps {
  tabs: readonly TabRecord[];
  activeTabIndex: number;
  /** Called when the guest swipes or presses; the owner changes the index. */
  handleTabIndexChange: (index: number) => void;
  renderScene: (scene: Scene) => ReactNode;
  keyboardDismissMode?: 'auto' | 'none' | 'on-drag';
  color?: TabViewColor;
  /** The look of the prize campaign. */
  isLLTW?: boolean;
  /** Takes the place of the usual bar. */
  tabBar?: ReactNode;
  /** The pages get the room that is left, and scroll by themselves. */
  fillsScreen?: boolean;
}

/** Draws each tab's page by the component under its key. */
export const SceneMap =
  (scenes: Record<string, ComponentType<Scene>>) =>
  ({ route }: Scene) => {
    const Page = scenes[route.key];
    return Page && <Page route={route} />;
  };

const SWIPE_START = 20;
const SWIPE_LENGTH = 60;

interface Swipes {
  isEnabled: boolean;
  onStart: () => void;
  /** 1 for the next page, -1 for the one before. */
  onSwipe: (step: 1 | -1) => void;
}

/** Hears swipes to the side, and leaves those that scroll the page alone. */
const listenToSwipes = ({ isEnabled, onStart, onSwipe }: Swipes) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      isEnabled && Math.abs(dx) > SWIPE_START && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderGrant: onStart,
    onPanResponderRelease: (_event, { dx }) => {
      if (Math.abs(dx) > SWIPE_LENGTH) onSwipe(dx < 0 ? 1 : -1);
    },
  }).panHandlers;

/** A row of tabs over their pages. A page that is out of sight keeps its state. */
export function TabView({
  tabs,
  activeTabIndex,
  handleTabIndexChange,
  renderScene,
  keyboardDismissMode = 'auto',
  color = 'primary',
  isLLTW = false,
  tabBar,
  fillsScreen = false,
}: TabViewProps) {
  const swipes = listenToSwipes({
    isEnabled: !tabs.some(({ disabled }) => disabled),
    onStart: () => keyboardDismissMode !== 'none' && Keyboard.dismiss(),
    onSwipe: (step) => {
      const next = activeTabIndex + step;
      if (tabs[next]) handleTabIndexChange(next);
    },
  });
  const view = fillsScreen ? styles.filling : styles.view;
  return (
    <View style={view}>
      {tabBar ?? (
        <TabBar
          tabs={tabs}
          activeTabIndex={activeTabIndex}
          onTabPress={handleTabIndexChange}
          color={color}
          isLLTW={isLLTW}
        />
      )}
      <View style={view} {...swipes}>
        {tabs.map((route, index) => (
          <View key={route.key} style={index === activeTabIndex ? view : styles.hidden}>
            <OnceShown isShown={index === activeTabIndex}>{renderScene({ route })}</OnceShown>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1 },
  filling: { flex: 1 },
  hidden: { display: 'none' },
});
