/*
 * Shows carousels, pagination dots and a media card, the card also in its loading state. Slides
 * wraps one set of cards in a carousel whose layout each example sets through props. Dots keeps
 * the current page itself, so its buttons and the dots move the same value. The picture is built
 * into the code, so nothing is fetched.
 */
import { useState } from 'react';
import { Carousel, type CarouselProps } from '../../src/components/composites/carousel/Carousel';
import { MediaCard } from '../../src/components/composites/media-card/MediaCard';
import { PaginationDots } from '../../src/components/composites/pagination-dots/PaginationDots';
import { Button } from '../../src/components/primitives/button/Button';
import { Card } from '../../src/components/primitives/card/Card';
import { Box } from '../../src/components/primitives/layout/Box';
import { HStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { SkeletonArea } from '../../src/skeleton/SkeletonArea';
import { Example } from '../Example';

/**
 * The titles are also the keys of the slides, so they must differ. Their number sets displayDot.
 */
const SLIDES = ['Order ahead', 'Collect points', 'Pay by phone', 'Send a gift'];
/**
 * The SVG has to be encoded because its colours contain "#", which in a URI would start the
 * fragment and cut the picture off there.
 */
const PICTURE = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 200"><rect width="360" height="200" fill="#E9C9A1"/><circle cx="180" cy="110" r="60" fill="#6B3A2A"/></svg>',
  )}`,
};

/**
 * The props are spread last, so an example can override variant and displayDot as well as add its
 * own. The type leaves out children because the slides are always the ones below.
 */
const Slides = (props: Omit<CarouselProps, 'children'>) => (
  <Box mx="-4">
    <Carousel variant="positive" displayDot={SLIDES.length} {...props}>
      {SLIDES.map((title) => (
        <Carousel.Item key={title}>
          <Card p="4.5">
            <Text variant="headingXs">{title}</Text>
          </Card>
        </Carousel.Item>
      ))}
    </Carousel>
  </Box>
);

const Dots = () => {
  // Counted from zero and shown as page + 1. The buttons clamp it to 0 and 9: on the last page
  // Next computes min(10, 9) and stays at 9. That 9 is maxPage less one, so the two must change
  // together.
  const [page, setPage] = useState(0);
  return (
    <HStack space="4" alignItems="center">
      <Button variant="secondary" size="small" onPress={() => setPage(Math.max(page - 1, 0))}>
        Back
      </Button>
      <PaginationDots
        variant="positive"
        maxPage={10}
        displayDot={5}
        curPage={page}
        onDotPress={setPage}
        justifyContent="center"
      />
      <Button variant="secondary" size="small" onPress={() => setPage(Math.min(page + 1, 9))}>
        Next
      </Button>
      <Text>{page + 1}</Text>
    </HStack>
  );
};

/**
 * The ratio of 1.8 is that of the drawing, 360 by 200, so the two agree; change one and the other
 * needs changing too.
 */
const Picture = () => (
  <MediaCard imageRatio={1.8} _imageProps={{ source: PICTURE, alt: 'A cup' }}>
    <Text variant="headingS">Dark roast</Text>
    <Text variant="bodyS">Now in two sizes</Text>
  </MediaCard>
);

export const MediaExamples = () => (
  <>
    <Example title="Carousel, next slide peeking in">
      <Slides itemsInView={1} peek={70} gap="2" />
    </Example>
    <Example title="Carousel, one slide">
      <Slides itemsInView={1} />
    </Example>
    <Example title="Carousel, two slides, free scrolling">
      <Slides itemsInView={2} peek={20} gap={2} enableSnap={false} hidePagination />
    </Example>
    <Example title="Dots, ten pages">
      <Dots />
    </Example>
    <Example title="Media card">
      <Picture />
    </Example>
    <SkeletonArea connect>
      <Example title="Loading">
        <Picture />
      </Example>
    </SkeletonArea>
  </>
);
