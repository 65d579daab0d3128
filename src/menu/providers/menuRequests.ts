/*
 * Holds the requests to the content system: feature ids, nutrition, day parts, menus and single
 * menu objects. A component gets `Servers` from `useServers` and passes it on, so the loaders
 * themselves are plain functions without hooks. Except for nutrition, the answers bypass the
 * normalised cache and it is up to the callers to keep them.
 */
import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useSanityGqlEndpoint } from '@/api/content-system/useSanityQuery';
import { queryPastCache } from '@/api/queryPastCache';
import type { MainMenuData } from '../mainMenuContext';
import { type DayPart, isValidDayPart } from '../model/availability/dayPartWindows';
import { MenuDataError, NotFoundMenuItemError } from '../model/menuErrors';
import type { MenuObject } from '../model/menuObject';
import { mergeDeeply, toMenuObject } from '../model/normalize';

// The documents are large, so each is imported with its first request. Menus go past the normalised cache, which
// takes too long over them.

export interface Servers {
  client: ApolloClient;
  /** The content system's address. */
  uri: string;
}

export const useServers = (): Servers => ({ client: useApolloClient(), uri: useSanityGqlEndpoint() });

/**
 * Sends `uri` with each query, because the same client also serves the store menus, which come
 * from elsewhere.
 */
const askContent = <Data, Variables extends OperationVariables>(
  { client, uri }: Servers,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) => queryPastCache(client, { query, variables, uri });

export async function loadFeatureIds(servers: Servers) {
  const { AllFeatureIdsDocument } = await import('@/api/content/generated/features');
  return askContent(servers, AllFeatureIdsDocument, {});
}

/** Loads the record into the cache, where `useFeatureNutrition` finds it. */
export async function prefetchFeatureNutrition({ client, uri }: Servers, featureNutritionId: string) {
  const { FeatureNutritionDocument } = await import('@/api/content/generated/menuFeatures');
  // The answer is not returned. `network-only` asks the server even if the record is cached, and
  // still writes the result to the cache.
  await client.query({
    query: FeatureNutritionDocument,
    variables: { featureNutritionId },
    fetchPolicy: 'network-only',
    context: { uri },
  });
}

export async function loadDayParts(servers: Servers, featureMenuId: string): Promise<DayPart[]> {
  const { FeatureMenuDayPartsDocument } = await import('@/api/content/generated/menuFeatures');
  const data = await askContent(servers, FeatureMenuDayPartsDocument, { featureMenuId });
  // Drops the day parts that `isValidDayPart` refuses. A missing feature menu gives an empty list.
  return (data?.FeatureMenu?.dayParts ?? []).filter(isValidDayPart);
}

export async function loadMainMenu(servers: Servers, id: string): Promise<MainMenuData> {
  const { GetMenuSectionsDocument } = await import('@/api/content/generated/menuObjects');
  const menu = (await askContent(servers, GetMenuSectionsDocument, { id }))?.Menu;
  // A menu that doesn't exist is an answer too: `Menu` is null, but `loadedAt` is set. The time is
  // that of the answer's arrival.
  return {
    Menu: menu ? { _id: menu._id, options: (menu.options ?? []) as MenuObject[] } : null,
    loadedAt: Date.now(),
  };
}

/**
 * From the type in a menu object id to the answer's field and the documents' names: `picker` gives
 * `Picker`, `GetPickerDocument` and `GetPickerAvailabilityDocument`. A new type needs both
 * documents.
 */
const ROOT_FIELDS = { item: 'Item', combo: 'Combo', picker: 'Picker', section: 'Section' } as const;

export function assertLoadable(type: string): asserts type is keyof typeof ROOT_FIELDS {
  // Looks at own properties only; `in` would also accept inherited names such as `toString`.
  if (!Object.hasOwn(ROOT_FIELDS, type)) throw new NotFoundMenuItemError(type);
}

type ObjectQuery = TypedDocumentNode<Record<string, unknown>, { id: string }>;

/**
 * Combines two queries: one for the object's content, one for its prices and codes. Null if there is no such object.
 */
export async function loadMenuObject(servers: Servers, { type, id }: { type: string; id: string }) {
  // Stands outside the `try`, so that an unknown type stays a `NotFoundMenuItemError` and isn't
  // wrapped as a loading error.
  assertLoadable(type);
  const field = ROOT_FIELDS[type];
  try {
    const documents = await import('@/api/content/generated/menuObjects');
    // Both queries run at the same time, and if either fails the object as a whole does.
    const [content, availability] = await Promise.all(
      [documents[`Get${field}Document`], documents[`Get${field}AvailabilityDocument`]].map((query) =>
        askContent(servers, query as ObjectQuery, { id }),
      ),
    );
    return toMenuObject(mergeDeeply(content?.[field], availability?.[field] ?? undefined) as object | null);
  } catch (cause) {
    throw new MenuDataError(`An error occurred loading menu ${type}`, cause);
  }
}
