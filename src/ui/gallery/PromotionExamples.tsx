/*
 * Shows the promotional components in one gallery page: a carousel with data, one that is loading,
 * two cards and two chips. The contents are constants at module level, so nothing is fetched here.
 * `renderStory` turns each entry of `STORIES` into a carousel item, and both cards start from the
 * same `card` props.
 */
import { ROUTES } from '@/core/navigation/routes';
import { Box, MarketingCarouselItem } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import { Illustrations } from '@/vq-design-system/src';
import { Card } from '../cards/Card';
import { ResponsiveCarousel } from '../carousel/ResponsiveCarousel';
import { ResponsiveCarouselWrapper } from '../carousel/ResponsiveCarouselWrapper';
import { Chip } from '../controls/Chip';
import { Frame } from './Frame';

/**
 * Takes the first exported illustration, whichever it is, so that no particular name has to exist.
 */
const [Picture] = Object.values(Illustrations);
const STORIES = ['Order ahead', 'Collect points', 'Have it delivered'];

const renderStory = ({ item }: { item: string }) => (
  <MarketingCarouselItem header={item} content="It takes a minute." image={<Picture size={100} />} />
);

/**
 * Spread into both cards. The campaign card sets its variant and colours after the spread, so
 * those would win if the same props were added here.
 */
const card = {
  image: <Box height="24" bg="donutCream" />,
  header: 'Cold brew is back',
  description: 'Steeped overnight, served over ice.',
  termsLinkText: 'Terms apply',
  callToAction: 'Order now',
};

export const PromotionExamples = () => (
  <Frame>
    <Example title="Carousel that loops, centred">
      <ResponsiveCarouselWrapper header="Good to know" linkText="See all" linkPath={ROUTES.MENU.ROOT} mb={0}>
        <ResponsiveCarousel data={STORIES} renderItem={renderStory} itemWidth={253} centerCards />
      </ResponsiveCarouselWrapper>
    </Example>
    <Example title="While it loads">
      <ResponsiveCarousel isLoading loop={false} />
    </Example>
    <Example title="Cards">
      <Card {...card} />
      <Card
        {...card}
        variant="campaign"
        bgColor="coffeeBrown"
        textColor="white"
        buttonBgColor="white"
        buttonTextColor="coffeeBrown"
      />
    </Example>
    <Example title="Chips" isRow>
      <Chip>New</Chip>
      <Chip roundedCorners icon={{ variant: 'offer' }}>
        Two for one
      </Chip>
    </Example>
  </Frame>
);
