import type { Entity, EntityHours, PosDataServiceMode } from '../../../src/api/gateway/generated/schema.ts';
import { sections } from '../../content/menu/sections.ts';
import type { Resolvers } from '../../servers/serverContext.ts';
import { DAY_PART_HOURS } from '../../world/dayParts.ts';
import { combos, getPriceList, getStoreMenu, items, type SaleTerms } from '../../world/menuSeed.ts';
import { findStore } from '../../world/stores.ts';
import { notFound } from '../errors.ts';

const dayPartsById = new Map([
  ...items.flatMap((item) => [
    [item.id, item.dayParts] as const,
    ...(item.picker ? [[item.picker.id, item.dayParts] as const] : []),
  ]),
  ...[...combos, ...sections].map(({ id, dayParts = [] }) => [id, dayParts] as const),
]);

function hoursOf(id: string): EntityHours | undefined {
  const [dayPart, ...others] = dayPartsById.get(id) ?? [];
  return dayPart && others.length === 0 ? DAY_PART_HOURS[dayPart] : undefined;
}

interface StoreArgs {
  storeId: string;
  serviceMode?: PosDataServiceMode;
}

function termsOf({ storeId, serviceMode }: StoreArgs): SaleTerms {
  const store = findStore(storeId);
  if (!store) throw notFound('Store');
  return { ...store, isDelivery: serviceMode === 'DELIVERY' };
}

const listEntities = (args: StoreArgs): Entity[] =>
  getStoreMenu(termsOf(args)).map((entry) => ({ ...entry, __typename: 'Entity', hours: hoursOf(entry.id) }));

export const storeMenuResolvers: Resolvers = {
  Query: {
    storeMenu: (_root, args: StoreArgs) => listEntities(args),
    storeMenuWithConnectorHours: (_root, args: StoreArgs) => listEntities(args),
    plus: (_root, args: StoreArgs) =>
      Object.entries(getPriceList(termsOf(args))).map(([plu, price]) => ({ plu, price })),
  },
};
