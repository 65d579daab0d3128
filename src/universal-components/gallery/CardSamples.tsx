/*
 * Shows carousels, cards, offers and rewards badges with fixed data, as one page. The carousel
 * calls `renderDrink` for its drinks, while the other cards are written out one by one. They share
 * one illustration, and `noop` stands wherever a press has to be handled.
 */
import noop from '@/core/utils/noop';
import { Illustrations } from '@/vq-design-system/src/components/illustrations/illustrations';
import {
  Button,
  Carousel,
  HorizontalCarouselItem,
  MarketingCarouselItem,
  OffersListItem,
  RewardsBadge,
  Text,
  VerticalCarouselItem,
} from '..';
import { Example } from './Example';

/**
 * The first illustration in the table's key order serves all the cards, so a change of that order
 * changes the picture. An empty table would leave `Picture` undefined, and rendering it would
 * fail.
 */
const [Picture] = Object.values(Illustrations);
const picture = (size: number) => <Picture size={size} />;

const DRINKS = ['Latte', 'Steeped tea', 'French vanilla', 'Cocoa'];
const ORDER = ['Large coffee', 'Everything bagel', 'Hash brown', 'Apple fritter'];

/**
 * The index picks the state: Latte (0) has an unlocked badge and is available, Steeped tea (1) is
 * locked and unavailable, and the two after it are locked but available. The message is passed for
 * each drink, whether it is available or not.
 */
const renderDrink = ({ item, index }: { item: string; index: number }) => (
  <VerticalCarouselItem
    header={item}
    image={picture(100)}
    price="$3.49"
    calories="180 Cals"
    rewardsBadge={<RewardsBadge isLocked={index > 0}>400</RewardsBadge>}
    cta={<Button size="sm">Add</Button>}
    unavailable={index === 1}
    unavailableMessage="Sold out for today"
    onPress={noop}
  />
);

/**
 * Spread first into the three offers below, so what each of them adds after it would win over a
 * prop of the same name.
 */
const offer = {
  header: 'A free donut with any large drink',
  description: <Text variant="copyTwo">Until Sunday</Text>,
  image: picture(96),
  onPress: noop,
};

export const CardSamples = () => (
  <>
    <Example title="Carousel">
      <Carousel header="Drinks" linkText="See all" linkAction={noop} data={DRINKS} renderItem={renderDrink} />
      <Carousel isLoading noBGColor py={0} />
    </Example>
    <Example title="Cards" isRow>
      <HorizontalCarouselItem
        header="Your usual"
        image={picture(70)}
        items={ORDER}
        cta={<Button size="sm">Reorder</Button>}
      />
      <HorizontalCarouselItem
        header="Your usual"
        image={picture(70)}
        unavailable
        unavailableMessage="Served until noon"
      />
      <MarketingCarouselItem
        header="Bring a friend"
        content="Two drinks for the price of one."
        image={picture(100)}
        onPress={noop}
      />
    </Example>
    <Example title="Offers">
      <OffersListItem {...offer} promoCodeLabel="Promo" serviceModeText="Pickup only" />
      <OffersListItem
        {...offer}
        offerApplied
        offerText="Applied"
        removeOfferText="Remove"
        handleRemove={noop}
      />
      <OffersListItem {...offer} unavailable unavailableMessage="Not at this restaurant" />
    </Example>
    <Example title="Rewards badges" isRow>
      <RewardsBadge>400 points</RewardsBadge>
      <RewardsBadge isLocked>800 points</RewardsBadge>
    </Example>
  </>
);
