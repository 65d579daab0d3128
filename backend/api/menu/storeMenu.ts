/*
 * Answers the gateway's menu and price queries for one store. The arguments are first turned into
 * sale terms, which menuSeed uses to build the menu or price list, and menu entries then get their
 * serving hours. The lookup of day parts is built once, when the module loads.
 */
import type { Entity, EntityHours, QueryPlusArgs } from '../../../src/api/gateway/generated/schema.ts';
import { sections } from '../../content/menu/sections.ts';
import type { GatewayResolvers } from '../../schema/resolverTypes.ts';
import { combos, getPriceList, getStoreMenu, items, type SaleTerms } from '../../world/menuSeed.ts';
import { findStore } from '../../world/stores.ts';
import { DAY_PART_HOURS } from '../../world/time/dayParts.ts';
import { notFound } from '../errors.ts';

/**
 * A picker takes the day parts of its item. Where an id occurs twice, the later entry replaces the
 * earlier one.
 */
const dayPartsById = new Map([
  ...items.flatMap((item) => [
    [item.id, item.dayParts] as const,
    ...(item.picker ? [[item.picker.id, item.dayParts] as const] : []),
  ]),
  ...[...combos, ...sections].map(({ id, dayParts = [] }) => [id, dayParts] as const),
]);

/**
 * Gives hours only for an id with exactly one day part. An unknown id, or one with none or
 * several, gets undefined.
 */
function hoursOf(id: string): EntityHours | undefined {
  const [dayPart, ...others] = dayPartsById.get(id) ?? [];
  return dayPart && others.length === 0 ? DAY_PART_HOURS[dayPart] : undefined;
}

function termsOf({ storeId, serviceMode }: QueryPlusArgs): SaleTerms {
  const store = findStore(storeId);
  if (!store) throw notFound('Store');
  // The flag comes after the spread so that the request decides it, not the store.
  return { ...store, isDelivery: serviceMode === 'DELIVERY' };
}

const listEntities = (args: QueryPlusArgs): Entity[] =>
  getStoreMenu(termsOf(args)).map((entry) => ({ ...entry, __typename: 'Entity', hours: hoursOf(entry.id) }));

export const storeMenuResolvers: GatewayResolvers = {
  Query: {
    storeMenu: (_root, args) => listEntities(args),
    storeMenuWithConnectorHours: (_root, args) => listEntities(args),
    plus: (_root, args) =>
      Object.entries(getPriceList(termsOf(args))).map(([plu, price]) => ({ plu, price })),
  },
};
