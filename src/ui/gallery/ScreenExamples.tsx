/*
 * Shows whole screens and the bottom bar inside a gallery page, with one `UIProvider` around all
 * the examples. Each screen sits in a `Phone`, a box of fixed height, and most are filled with the
 * same numbered `Lines`. The bottom bar gets a hand-made state and navigation object in place of
 * those a navigator would pass.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { defaultBottomTabs } from '@/home/defaultBottomTabs';
import { Example } from '@/vq-design-system/gallery/Example';
import { Box, Icons, Text, VStack } from '@/vq-design-system/src';
import { BottomBar } from '../bottom-bar/BottomBar';
import { LocationButton } from '../header/LocationButton';
import { ProfileButton } from '../header/ProfileButton';
import { BaseScreen } from '../screens/BaseScreen';
import { OrderBaseScreen } from '../screens/OrderBaseScreen';
import { Frame } from './Frame';

/**
 * Counts from 1 to 30, as index 0 becomes 1 and index 29 becomes 30. The numbers are both the
 * React keys and the visible numbering. To fit into a `Phone` 420 high, each line would have just
 * 14 with its gap, so the list gives a screen something to scroll.
 */
const lines = Array.from({ length: 30 }, (_, index) => index + 1);
const Lines = () => (
  <VStack p="4" space="3">
    {lines.map((line) => (
      <Text key={line}>{line}. A warm cup on a cold morning</Text>
    ))}
  </VStack>
);

/**
 * The fixed height bounds the screen inside, and whatever goes beyond it is clipped. The negative
 * margin lets the box reach past its parent's content edge on both sides.
 */
const Phone = ({ children }: PropsWithChildren) => (
  <Box height={420} mx="-4" overflow="hidden">
    {children}
  </Box>
);

type TabsState = ComponentProps<typeof BottomBar>['state'];
/**
 * Index 0 makes the first tab the current one. Each route uses the same string as key and name.
 * The cast goes through `unknown` because only these two fields of the state are filled in.
 */
const tabs = {
  index: 0,
  routes: defaultBottomTabs.map(({ route }) => ({ key: route, name: route })),
} as unknown as TabsState;
/**
 * Has no methods at run time; the cast merely satisfies the prop's type. The example therefore
 * shows how the bar looks, not how it navigates.
 */
const nowhere = {} as ComponentProps<typeof BottomBar>['navigation'];

export const ScreenExamples = () => (
  <Frame>
    <UIProvider>
      <VStack space="6">
        <Example title="Standard">
          <Phone>
            <BaseScreen title="Rewards">
              <Lines />
            </BaseScreen>
          </Phone>
        </Example>
        <Example title="Landing, with the account and the restaurants">
          <Phone>
            <BaseScreen
              variant="landing"
              title="Give"
              noBackButton
              primaryRightSlot={<LocationButton />}
              secondaryRightSlot={<ProfileButton />}
            >
              <Lines />
            </BaseScreen>
          </Phone>
        </Example>
        <Example title="Detail">
          <Phone>
            <BaseScreen variant="detail" title="">
              <Lines />
            </BaseScreen>
          </Phone>
        </Example>
        <Example title="Of an order">
          <Phone>
            <OrderBaseScreen title="Your cart">
              <Text p="4">Nothing in it yet</Text>
            </OrderBaseScreen>
          </Phone>
        </Example>
        <Example title="In a campaign's colour">
          <Phone>
            <BaseScreen
              title=""
              style={{ backgroundColor: '#C8102E' }}
              leftSlot={<Icons.Close color="surface_2" />}
              primaryRightSlot={null}
            >
              <Lines />
            </BaseScreen>
          </Phone>
        </Example>
        <Example title="Tab bar">
          <Box mx="-4">
            <BottomBar
              tabs={defaultBottomTabs}
              activeColor="primaryAccent_1"
              inactiveColor="secondary"
              indicatorColor="primaryAccent_1"
              backgroundColor="surface_2"
              state={tabs}
              navigation={nowhere}
            />
          </Box>
        </Example>
      </VStack>
    </UIProvider>
  </Frame>
);
