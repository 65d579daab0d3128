/*
 * Holds the styled texts and boxes that the history tables share, so that headings, dates and
 * points look alike in both. The variants are built from a few common style objects, and a change
 * to one of those reaches each part that spreads it.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, Text } from '@/universal-components';
import { LoyaltyClaimPointsLink } from '../../../components/LoyaltyClaimPointsLink';

export { LoyaltyNoRewardPoints as StyledLoyaltyNoRewardPoints } from '../../../components/no-points/LoyaltyNoRewardPoints';
export const StyledLoyaltyClaimPointsLink = LoyaltyClaimPointsLink.withConfig({ mt: '5', mx: '4' });

/**
 * Shared by the column names and the points, which therefore change together.
 */
const heavy = { fontWeight: 'bold', fontSize: 'sm' } as const;
/** Shrinks instead of wrapping: the names are single words, which would break in the middle. */
const columnName = {
  ...heavy,
  noOfLines: 1,
  adjustsFontSizeToFit: true,
  textTransform: 'capitalize',
} as const;
export const LeftHeader = Text.withConfig({ ...columnName, textAlign: 'left' });
export const CenterHeader = Text.withConfig({ ...columnName, textAlign: 'center' });
export const RightHeader = Text.withConfig({ ...columnName, textAlign: 'right' });
export const TableWrap = Box.withConfig({ width: 'full', mb: '10px', bg: Styles.color.white, rounded: 'lg' });

export const DateText = Text.withConfig({
  fontSize: 'sm',
  minWidth: '84px',
  noOfLines: 1,
  adjustsFontSizeToFit: true,
});
export const TimeText = Text.withConfig({ fontSize: 'xs' });
export const PointsLine = Text.withConfig({ ...heavy, textAlign: 'center', color: 'token.text-active' });
/**
 * Builds on `PointsLine`, so it keeps the centring and the colour and replaces only the weight and
 * size.
 */
export const DescriptionLine = PointsLine.withConfig({ fontWeight: 'normal', fontSize: 'xs' });
