/*
 * Turns offers into keyed cards and hands them to one of two layouts, which take the same
 * elements. An empty list becomes the compact notice instead.
 */
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import { Carousel } from '../layout/Carousel';
import { Grid } from '../layout/Grid';
import { OfferCard } from './OfferCard';
import { OffersEmptyState } from './OffersEmptyState';

export interface OfferListProps {
  layout: 'grid' | 'carousel';
  offers: readonly OfferModuleEntry[];
}

export function OfferList({ layout, offers }: OfferListProps) {
  if (offers.length === 0) return <OffersEmptyState />;
  // Test IDs count from 0 and positions from 1: the first card is `offer-card-0` at position 1.
  const elements = offers.map((offer, index) => ({
    key: offer.data.tokenId,
    element: <OfferCard offer={offer} testID={`offer-card-${index}`} index={index + 1} />,
  }));
  return layout === 'grid' ? (
    <Grid mx="4" columns={2} space="3" rowSpace="4" elements={elements} />
  ) : (
    <Carousel gap={2} itemsInView={2} peek={20} variant="positive" elements={elements} />
  );
}
