/*
 * Turns the declared tabs into drawn ones and scrolls the bar when the selection moves to a tab
 * that is partly out of view. Layout and scroll events record the visible stretch and each tab's
 * span in refs; an effect compares the two after the selected index has changed. The selection
 * itself belongs to the owner, who hears of presses through onTabPress.
 */
import {
  Children,
  type ComponentProps,
  isValidElement,
  type PropsWithChildren,
  useEffect,
  useRef,
} from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../../primitives/layout/Box';
import { Tab } from './Tab';
import { findScrollTarget, type Span } from './tabScroll';

const Bar = kit.styled(ScrollView, 'ScrollView');

type TabDeclarationProps = PropsWithChildren<{
  testID?: string;
  /** Called in place of the bar's own action. */
  onTabPress?: (index: number) => void;
  loadingText?: string;
}>;

/** Declares a tab: the bar reads its props and draws the tab. */
const TabDeclaration = ({ children }: TabDeclarationProps) => <Box>{children}</Box>;

type TabsProps = Omit<ComponentProps<typeof Bar>, 'variant'> & {
  /** The owner changes it when a tab is pressed. */
  selectedIndex: number;
  onTabPress?: (index: number) => void;
  /** "tab" underlines its tabs, "pill" draws them as pills. */
  variant?: string;
  disableSkeleton?: boolean;
};

/** A bar of tabs that scrolls sideways and keeps the selected tab in view. */
export function Tabs({
  children,
  selectedIndex,
  onTabPress,
  variant = 'tab',
  disableSkeleton,
  testID = 'tabs',
  ...props
}: TabsProps) {
  const isLoading = useIsSkeletonLoading();
  const bar = useRef<ScrollViewInstance>(null);
  // Kept in refs, because scrolling and measuring should not draw the bar again.
  const visible = useRef({ width: 0, offset: 0 });
  const spans = useRef<Span[]>([]);
  // Starts as the first selection, so the effect does nothing on mount and the bar scrolls only
  // after a change.
  const drawnIndex = useRef(selectedIndex);

  useEffect(() => {
    if (drawnIndex.current === selectedIndex) return;
    drawnIndex.current = selectedIndex;
    // Undefined if no tab was measured at this index, for example at an empty place; then the bar
    // stays where it is.
    const span = spans.current[selectedIndex];
    const { width, offset } = visible.current;
    // With 300 points visible from offset 0, a tab from 250 to 350 is cut and gives 250; one from
    // 0 to 100 gives undefined.
    const x = span && findScrollTarget({ start: offset, end: offset + width }, span);
    // Compared with undefined, because 0 is a real target: the start of the bar.
    if (x !== undefined) bar.current?.scrollTo({ x, animated: true });
  }, [selectedIndex]);

  return (
    <Bar
      ref={bar}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      bounces={false}
      scrollEnabled={!isLoading}
      onLayout={({ nativeEvent }) => {
        visible.current.width = nativeEvent.layout.width;
      }}
      onScroll={({ nativeEvent }) => {
        visible.current.offset = nativeEvent.contentOffset.x;
      }}
      {...props}
    >
      {Children.map(children, (child, index) => {
        // An empty place draws nothing but still uses up its index, so conditional tabs don't
        // shift the numbers of those after them.
        if (!isValidElement<TabDeclarationProps>(child)) return null;
        // The bar's handler is only a default: a tab with its own replaces it, and the two are not
        // both called.
        const { onTabPress: onOwnPress = onTabPress, testID: ownTestID, ...tab } = child.props;
        return (
          <Tab
            {...tab}
            variant={variant}
            disableSkeleton={disableSkeleton}
            isSelected={index === selectedIndex}
            testID={ownTestID ?? `${testID}-${index}`}
            onPress={() => onOwnPress?.(index)}
            onLayout={({ nativeEvent }) => {
              const { x, width } = nativeEvent.layout;
              // Stored under the same index that selectedIndex uses, since the effect looks the
              // span up by it.
              spans.current[index] = { start: x, end: x + width };
            }}
          />
        );
      })}
    </Bar>
  );
}

Tabs.Tab = TabDeclaration;
