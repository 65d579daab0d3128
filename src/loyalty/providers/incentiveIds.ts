/*
 * Asks the content system with a GROQ query for the ids of what offers give first, and hands them
 * out as one flat list.
 */
import { type NetworkContextValue, useNetworkContext } from '@/api/network/networkContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { groqQuery } from '@/restaurants/queries/groqQuery';

/**
 * Offers whose first incentive is missing, a discount or a swap mapping are left out. A picker
 * yields an array with its options' ids.
 */
const QUERY = `
  *[_type in ["systemwideOffer", "configOffer"] && defined(incentives[0]) &&
    !(incentives[0]._type in ["offerDiscount", "swapMapping"])]{
    "refs": incentives[0]{
      _type == "picker" => @->{"_ref": options[].option._ref},
      _type in ["combo", "item"] => {_ref},
      !(_type in ["combo", "picker"]) => @
    }
  }.refs._ref`;

/** What each offer gives first: an item's or a combo's id, or the ids of a picker's options. */
export const getIncentiveIds = (endpoint: string, { connection }: Pick<NetworkContextValue, 'connection'>) =>
  groqQuery<(string | string[])[] | null>(endpoint, QUERY, { connection });

export function useGetOffersIncentivesIds() {
  const { sanityEndpoints, connection } = useNetworkContext();
  // An answer of ['a', ['b', 'c']] becomes ['a', 'b', 'c'], and a null answer an empty list. Only
  // a failed query gives null.
  const fetchIncentiveIds = () =>
    getIncentiveIds(sanityEndpoints.groq, { connection }).then(
      (ids) => (ids ?? []).flat(),
      (error) => {
        defaultLogger.error(`Error fetching incentive ids with Groq query: ${error}`);
        return null;
      },
    );
  return { fetchIncentiveIds };
}
