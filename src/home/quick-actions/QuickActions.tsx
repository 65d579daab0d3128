/*
 * Switches the home screen between the For-you row and the past orders. The selected index lives
 * in the UI context, so it isn't tied to this component. Both tabs keep their place in the tree,
 * and the unselected one is hidden by style. A past item that waits to be added makes its tab
 * count as shown even when it isn't selected, because the hook that finishes the add runs inside
 * that tab.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import { useUIContext } from '@/core/ui-state/uiContext';
import { getTestID } from '@/core/utils/general';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { OnceShown } from '@/ui/lazy/OnceShown';
import { Box, Tabs } from '@/vq-design-system/src';
import { DEFAULT_SPACING } from '../model/homeDefaults';
import { OrderAgain } from '../order-again/OrderAgain';
import { useIsTileWaiting } from '../order-again/useReorderFromHome';
import { ForYou } from './ForYou';

/**
 * The position in this array is the index stored in the UI context, so a change of order changes
 * which tab a stored index selects.
 */
const tabs = [
  { label: 'forYou', Content: ForYou, testID: 'for-you-tab', eventName: 'for_you' },
  { label: 'orderAgain', Content: OrderAgain, testID: 'order-again-tab', eventName: 'order_again' },
] as const;

export function QuickActions() {
  const { getLocalizedStringById } = useLocalization();
  const { currentQuickActionsTab: selected, setCurrentQuickActionsTab } = useUIContext();
  const logElementClick = useLogElementClick();
  const isTileWaiting = useIsTileWaiting();

  const select = (index: number) => {
    // A press on the open tab is neither logged nor stored.
    if (index === selected) return;
    logElementClick({ element_name: tabs[index].eventName, element: 'tab' });
    setCurrentQuickActionsTab(index);
  };

  return (
    <Box>
      <Tabs variant="pill" selectedIndex={selected} onTabPress={select} mx={String(DEFAULT_SPACING)} ml="2">
        {tabs.map(({ label, testID }) => (
          <Tabs.Tab key={label} testID={getTestID(testID)}>
            {getLocalizedStringById(label)}
          </Tabs.Tab>
        ))}
      </Tabs>
      {tabs.map(({ label, Content }, index) => (
        <Box key={label} display={index === selected ? 'flex' : 'none'}>
          <OnceShown isShown={index === selected || (isTileWaiting && Content === OrderAgain)}>
            <Content />
          </OnceShown>
        </Box>
      ))}
    </Box>
  );
}
