import { LoyaltyBenefitType } from '@/api/gateway/enums';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import type { EngineOffer } from '@/loyalty/model/engineRecords';
import type { CartEntry } from '../cartEntry';
import { existsInEntries } from '../cartLines';
import type { SwapRequest } from './swapOfferItem';

export interface Upsize extends SwapRequest {
  /** The content system's id of the larger item. */
  to: string;
}

/** The swaps that the guest's offers allow on these lines. An offer is good for one. */
export const findUpsizes = (
  userOffers: readonly EngineOffer[],
  appliedOffers: readonly AppliedOffer[],
  entries: readonly CartEntry[],
): Upsize[] =>
  userOffers
    .filter((offer) => !appliedOffers.some(({ id }) => id === offer.id))
    .flatMap(({ id: offerId, type: offerType, sanityId, benefits }) =>
      (benefits ?? []).flatMap(({ type, value }) =>
        type === LoyaltyBenefitType.SWAP && value && existsInEntries({ _id: value.from }, entries)
          ? {
              from: value.from,
              to: value.to,
              type: value.type,
              offerId,
              offerType,
              cmsId: sanityId ?? undefined,
            }
          : [],
      ),
    );
