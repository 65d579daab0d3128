/*
 * Loads the birthday legal text with two queries in a row: the first finds the id of the first
 * loyalty content, and the second is skipped until there is one.
 */
import {
  useBirthdayLegalTextQuery,
  useSingleLoyaltyContentQuery,
} from '@/api/content/generated/loyalty.hooks';

/** What the loyalty programme says in the account forms. */
export function useLoyaltyContent() {
  const { data: contents, loading } = useSingleLoyaltyContentQuery({});
  const loyaltyContentId = contents?.allLoyaltyContents[0]?._id ?? '';
  const { data } = useBirthdayLegalTextQuery({
    variables: { loyaltyContentId },
    skip: loading || !loyaltyContentId,
  });
  return { birthdayLegalText: data?.LoyaltyContent?.birthdayLegalText?.locale ?? undefined };
}
