import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks for a rating in the phone's store, where that is possible. */
export async function requestStoreReview() {
  if ((await isAvailableAsync()) && (await hasAction())) await requestReview();
}
