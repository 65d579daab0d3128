/*
 * Shows the menu cards as a single card, a carousel or a loading box, and logs which cards were
 * displayed. `MenuCardsSection` chooses between them from the cards that passed the filter, the
 * query's loading state and the experiment's variant. Both card layouts share one logging hook,
 * which logs the first card on mount; the carousel also hands it each index it snaps to.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { useFeaturesContext } from '@/content/featuresContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames } from '@/core/analytics/eventVocabulary';
import { ResponsiveCarousel } from '@/ui/carousel/ResponsiveCarousel';
import { Box } from '@/vq-design-system/src';
import {
  AMC_VARIANT,
  useAdaptableMenuCardsQuery,
  useAdaptableMenuCardsVariant,
  useEnableAdaptableMenuCards,
} from '../../hooks/adaptableMenuCardsExperiment';
import { AdaptableMenuCard, CARD_HEIGHT } from './AdaptableMenuCard';
import { type MenuCard, useAdaptableMenuCards } from './useAdaptableMenuCards';

/**
 * An upper limit: a window 430 wide gives slides of 350, while one 360 wide gives 360 - 40 = 320.
 */
const SLIDE_WIDTH = 350;
/** Keeps a part of the next card in sight on a narrow screen. */
const ROOM_FOR_NEIGHBOURS = 40;

/** Logs the first card at once, and returns the function that logs the next ones. */
function useLogCardsDisplayed(cards: readonly MenuCard[]) {
  const { logORXEvent } = useMParticleContext();
  const logDisplayed = (index: number) => {
    const card = cards[index];
    // An index without a card, such as 0 in an empty list, logs nothing.
    if (!card) return;
    logORXEvent({
      name: CustomEventNames.MENU_CARD_DISPLAYED,
      type: EventTypes.Other,
      attributes: {
        component: ClickEventComponentNames.ADAPTABLE_MENU_CARD,
        position: String(index + 1),
        sanityId: card._id,
        name: card.header?.locale ?? '',
      },
    });
  };
  // The effect event reads the current cards without being a dependency, so the effect runs on
  // mount and not again when the list changes.
  const logFirst = useEffectEvent(() => logDisplayed(0));
  useEffect(() => logFirst(), []);
  return logDisplayed;
}

function SingleCard({ card }: { card: MenuCard }) {
  // The array is new on each render, which does no harm because the logging effect doesn't depend
  // on it.
  useLogCardsDisplayed([card]);
  return (
    <Box bg="surface_1" p="4">
      <AdaptableMenuCard {...card} index={1} />
    </Box>
  );
}

export function MenuCardsCarousel({ data }: { data: MenuCard[] }) {
  const logDisplayed = useLogCardsDisplayed(data);
  const { width } = useWindowDimensions();
  return (
    <Box bg="surface_1">
      <ResponsiveCarousel
        data={data}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => <AdaptableMenuCard {...item} index={index + 1} />}
        itemWidth={Math.min(SLIDE_WIDTH, width - ROOM_FOR_NEIGHBOURS)}
        bgColor="transparent"
        inactiveSlideScale={0.96}
        centerCards
        loop={false}
        snapOnItem={logDisplayed}
      />
    </Box>
  );
}

/** Holds the cards' place, or the tiles would move under the guest's finger when the cards arrive. */
export function MenuCardsLoading() {
  const isEnabled = useEnableAdaptableMenuCards();
  if (!isEnabled) return null;
  return (
    <Box bg="surface_1" p="4">
      <Box bg="surface_3" height={CARD_HEIGHT} borderRadius={8} />
    </Box>
  );
}

/** The editors' cards above the main menu's first tile. */
export function MenuCardsSection() {
  const cards = useAdaptableMenuCards();
  const { loading } = useAdaptableMenuCardsQuery(useFeaturesContext().featureMenuId ?? '');
  const variant = useAdaptableMenuCardsVariant();
  const [first] = cards;
  // Cards at hand win over `loading`, so a query that loads again doesn't replace them with the
  // placeholder.
  if (!first) return loading ? <MenuCardsLoading /> : null;
  // Three cards under a single variant show just the first, and one card under a carousel variant
  // still gets no carousel.
  const isSingle =
    cards.length === 1 || variant === AMC_VARIANT.SINGLE || variant === AMC_VARIANT.SINGLE_WITH_CTA;
  return isSingle ? <SingleCard card={first} /> : <MenuCardsCarousel data={cards} />;
}
