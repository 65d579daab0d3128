import Styles from '@/ui/legacy-styles/styles';
import { Box, Text } from '@/universal-components';
import { LoyaltyClaimPointsLink } from '../../../components/LoyaltyClaimPointsLink';

export { LoyaltyNoRewardPoints as StyledLoyaltyNoRewardPoints } from '../../../components/no-points/LoyaltyNoRewardPoints';
export const StyledLoyaltyClaimPointsLink = LoyaltyClaimPointsLink.withConfig({ mt: '5', mx: '4' });

const heavy = { fontWeight: 'bold', fontSize: 'sm' } as const;
export const LeftHeader = Text.withConfig({ ...heavy, textAlign: 'left', textTransform: 'capitalize' });
export const CenterHeader = Text.withConfig({ ...heavy, textAlign: 'center' });
export const RightHeader = Text.withConfig({ ...heavy, textAlign: 'right' });
export const TableWrap = Box.withConfig({ width: 'full', mb: '10px', bg: Styles.color.white, rounded: 'lg' });

export const DateText = Text.withConfig({ fontSize: 'sm', minWidth: '84px' });
export const TimeText = Text.withConfig({ fontSize: 'xs' });
export const PointsLine = Text.withConfig({ ...heavy, textAlign: 'center', color: 'token.text-active' });
export const DescriptionLine = PointsLine.withConfig({ fontWeight: 'normal', fontSize: 'xs' });
