/*
 * Shows an account's card, its pending items and its transaction history in one scroll, and
 * switches on the header's secondary part when the history nears the top of the window. The
 * content above the history is handed to TransactionHistory, which reports scroll offsets back to
 * followScroll. Two layout callbacks store heights in a ref, and followScroll turns them and the
 * offset into one boolean.
 */
import { useRef, useState } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, spaces } from '@/vq-design-system/src';
import { usePendingActivationCard } from '../../accounts/cardSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen } from '../components/Screen';
import { TransactionHistory } from '../history/TransactionHistory';
import { CashAccountAccountCard } from './CashAccountAccountCard';
import { EverydayAccountCarousel } from './EverydayAccountCarousel';
import { PendingRequestTile } from './PendingRequestTile';

export function CashAccountScreen() {
  const navigation = useFsNavigation();
  const { tabIndex } = useFsParams('cashAccount');
  const pendingCard = usePendingActivationCard(AccountType.deposit);
  const { top } = useInsets();
  const [showsBalance, setShowsBalance] = useState(false);
  // A ref, since a new measurement needs no render. The infinite start value keeps the comparison
  // in followScroll false until the upper block has been laid out.
  const heights = useRef({ header: 0, aboveHistory: Number.POSITIVE_INFINITY });

  function followScroll(offset: number) {
    // Distance from the window's top to the start of the history: with top 40, header 60 and 300
    // above, offset 0 gives 400 and offset 390 gives 10.
    const historyInWindow = top + heights.current.header + heights.current.aboveHistory - offset;
    // Runs for every reported offset, but React skips the update while the boolean stays the same.
    setShowsBalance(historyInWindow < spaces[5]);
  }

  const aboveHistory = (
    <Box
      py="4"
      rowGap="4"
      bgColor="base.donutLight"
      onLayout={({ nativeEvent }) => {
        heights.current.aboveHistory = nativeEvent.layout.height;
      }}
    >
      <Box px="4">
        {/* The route follows the tabs, so that being sent to Details a second time is a change too. */}
        <CashAccountAccountCard
          tabIndex={tabIndex}
          onTabChange={(tab) => navigation.setParams({ tabIndex: tab })}
        />
      </Box>
      {pendingCard && <EverydayAccountCarousel />}
      <PendingRequestTile />
    </Box>
  );

  return (
    <Screen>
      <Header
        isSecondaryHeaderVisible={showsBalance}
        onBackPress={() => navigation.navigate('home', { isRefresh: true })}
      />
      <Box
        flex={1}
        bgColor="base.freshWhite"
        onLayout={({ nativeEvent }) => {
          heights.current.header = nativeEvent.layout.y;
        }}
      >
        <TransactionHistory above={aboveHistory} onScroll={followScroll} />
      </Box>
    </Screen>
  );
}
