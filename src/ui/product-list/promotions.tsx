import { useIntl } from 'react-intl';
import { Badge } from '@/universal-components';

export interface ProductPromotion {
  loyaltyEngineId?: string | null;
  bonusPoints?: number | null;
}

const noPromotions: { availablePromotionsMap: Record<string, ProductPromotion> } = {
  availablePromotionsMap: {},
};

/** The promotions open to the guest, by loyalty-engine id. The chain's programme has none. */
export const useLoyaltyUserPromotions = () => noPromotions;

interface BonusPointsProps {
  promotion?: ProductPromotion | null;
  /** Says that there are points, without their number. */
  hidePoints?: boolean;
}

/** Shows only for a promotion that is open to the guest. */
export function BonusPoints({ promotion, hidePoints = false }: BonusPointsProps) {
  const { formatMessage } = useIntl();
  const { availablePromotionsMap } = useLoyaltyUserPromotions();
  if (!promotion?.loyaltyEngineId || !availablePromotionsMap[promotion.loyaltyEngineId]) return null;
  return (
    <Badge>
      {hidePoints
        ? formatMessage({ id: 'bonusPointsOffered' })
        : formatMessage({ id: 'bonusPointsAmount' }, { points: promotion.bonusPoints ?? 0 })}
    </Badge>
  );
}
