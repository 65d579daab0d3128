/*
 * Builds the For-you row from four sources: marketing cards, the order in progress, the current
 * offer and a fixed card for Discover. High-priority marketing cards come first, then order and
 * offer, then the normal ones, with Discover at the end. Until both offers and marketing cards
 * have loaded, placeholders are shown instead. The keys of the marketing cards are their action
 * ids, which is how the row's visibility reports find their way back to the right action.
 */
import { type ReactNode, useRef } from 'react';
import { toLinkTarget } from '@/content/model/contentLink';
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useFollowLink } from '@/ui/links/useFollowLink';
import { Box, HStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { HomeScene } from '../components/pictures';
import type { MarketingAction } from '../marketing/marketingProviders';
import { ActionCard, LeftIcon } from './ActionCard';
import { CardRow, type RowCard, type SeenCards } from './CardRow';
import { OfferQuickAction } from './OfferQuickAction';
import { useMarketingCards } from './useMarketingCards';
import { useOrderStatusTile } from './useOrderStatusTile';
import { useQuickActionOffers } from './useQuickActionOffers';

/**
 * A real card inside a skeleton area, so the placeholder takes its size from the card itself. The
 * title serves only to give the text its length and is hidden from screen readers.
 */
const Placeholder = ({ title }: { title: string }) => (
  <Box aria-hidden>
    <SkeletonArea connect>
      <ActionCard title={title} body={`${title} ${title}`} picture={<LeftIcon source="Donut" />} />
    </SkeletonArea>
  </Box>
);

/** Shown while offers and promotions load. The tile of an order in progress already shows. */
const Placeholders = ({ orderTile }: { orderTile: ReactNode }) => (
  <HStack px="4" py="2" gap={6} overflow="hidden" testID="for-you-placeholders">
    {orderTile ?? <Placeholder title="SkeletonTile1" />}
    <Placeholder title="SkeletonTile2" />
  </HStack>
);

function MarketingCard({ action, testID }: { action: MarketingAction; testID: string }) {
  const followLink = useFollowLink();
  const { title, body, theme, icon, url, onClick } = action;
  // The click is reported before the link is followed. An action without a link is still pressable
  // and still reports.
  const press = () => {
    onClick();
    if (url) followLink(toLinkTarget(url));
  };
  return (
    <ActionCard
      {...{ title, body, theme, testID }}
      picture={icon ? <LeftIcon source={{ uri: icon }} /> : undefined}
      onPress={press}
    />
  );
}

/**
 * Has no loading state or condition of its own, so the loaded row is never empty.
 */
function DiscoverCard({ testID }: { testID: string }) {
  const { getLocalizedStringById } = useLocalization();
  const { navigateToPath } = useNavigation();
  return (
    <ActionCard
      title={getLocalizedStringById('discover')}
      body={getLocalizedStringById('discoverCardDesc')}
      picture={<HomeScene name="discover" size={72} />}
      testID={testID}
      onPress={() => navigateToPath(ROUTES.DISCOVER_TAB)}
    />
  );
}

/** Reports a marketing card once, when it has stood first in the row. */
function useReportSeen(actions: readonly MarketingAction[]) {
  // Ids are kept in a ref, since remembering them needs no render. The memory lasts as long as
  // `ForYou` is mounted.
  const seen = useRef(new Set<string>());
  // The list keeps the first function it gets, so the callback must stay the same while still
  // reading the current actions. Only the first visible item is looked at. If that is the order,
  // the offer or Discover, no action has its key and nothing is reported.
  return useStableCallback(({ viewableItems: [first] }: SeenCards) => {
    const action = actions.find(({ id }) => id === first?.key);
    if (!action || seen.current.has(action.id)) return;
    seen.current.add(action.id);
    action.onView();
  });
}

export function ForYou() {
  const orderTile = useOrderStatusTile();
  const { isLoadingOffers, isRefreshingOffers, currentOffer, shownOffers } = useQuickActionOffers();
  const { high, normal, isLoading: isLoadingCards } = useMarketingCards();
  const reportSeen = useReportSeen([...high, ...normal]);

  // Has to stay below the hooks, which must run in the same order on each render.
  if (isLoadingOffers || isLoadingCards) return <Placeholders orderTile={orderTile} />;

  // Positions in the row for analytics. The order and the offer always count, even if they aren't shown.
  const firstNormal = high.length + 2;
  const toCards = (actions: readonly MarketingAction[], firstIndex: number) =>
    actions.map((action, index) => ({
      key: action.id,
      element: <MarketingCard action={action} testID={`for-you-title-${firstIndex + index}`} />,
    }));
  // Order and offer may have an empty element here. They are filtered out just before rendering,
  // so no blank gap is left in the row.
  const cards: RowCard[] = [
    ...toCards(high, 0),
    { key: 'order', element: orderTile },
    {
      key: 'offer',
      element: currentOffer && (
        <OfferQuickAction {...{ currentOffer, shownOffers }} isLoading={isRefreshingOffers} />
      ),
    },
    ...toCards(normal, firstNormal),
    {
      key: 'discover-card',
      element: <DiscoverCard testID={`for-you-title-${firstNormal + normal.length}`} />,
    },
  ];
  // The key scrolls the row back to its start when a new order appears there.
  return (
    <CardRow
      key={orderTile?.key}
      cards={cards.filter(({ element }) => element)}
      onCardsSeen={reportSeen}
      testID="for-you"
    />
  );
}
