/*
 * Joins the main API's resolvers with further groups for the menu, loyalty, payments and the word
 * game, so that the gateway answers the main API's queries as well as those of its own.
 */
import type { GatewayResolvers } from '../schema/resolverTypes.ts';
import { wordGameResolvers } from '../word-game/wordGame.ts';
import { engineResolvers } from './loyalty/engine.ts';
import { redemptionResolvers } from './loyalty/redemption.ts';
import { mainResolvers } from './mainResolvers.ts';
import { upsellResolvers } from './menu/recommendations.ts';
import { storeMenuResolvers } from './menu/storeMenu.ts';
import { storedMethodResolvers } from './payments/storedMethods.ts';

export const gatewayResolvers: GatewayResolvers[] = [
  ...mainResolvers,
  storeMenuResolvers,
  upsellResolvers,
  redemptionResolvers,
  engineResolvers,
  storedMethodResolvers,
  wordGameResolvers,
];
