/*
 * Binds the quest documents to React-style hooks, a plain and a lazy one for each operation.
 * Result and variable types come from the document passed in, so a changed query is edited in
 * quests.ts and not here.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './quests';

export const useGetCmsQuestsCardByIdsQuery = createQuery(Documents.GetCmsQuestsCardByIdsDocument);
export const useGetCmsQuestsCardByIdsLazyQuery = createLazyQuery(Documents.GetCmsQuestsCardByIdsDocument);
export const useGetLoyaltyQuestUiCardQuery = createQuery(Documents.GetLoyaltyQuestUiCardDocument);
export const useGetLoyaltyQuestUiCardLazyQuery = createLazyQuery(Documents.GetLoyaltyQuestUiCardDocument);
export const useGetLoyaltyQuestUiDetailQuery = createQuery(Documents.GetLoyaltyQuestUiDetailDocument);
export const useGetLoyaltyQuestUiDetailLazyQuery = createLazyQuery(Documents.GetLoyaltyQuestUiDetailDocument);
