/*
 * Gathers the resolver maps of the main API, from sign-in to gifts, into one list and holds no
 * logic of its own.
 */
import type { MainResolvers } from '../schema/resolverTypes.ts';
import { favoriteResolvers } from './favorites/favorites.ts';
import { accountResolvers } from './guests/account.ts';
import { signInResolvers } from './guests/signIn.ts';
import { supportResolvers } from './guests/support.ts';
import { liftTheLidResolvers } from './lift-the-lid/liftTheLid.ts';
import { couponResolvers } from './loyalty/coupons.ts';
import { loyaltyCardResolvers } from './loyalty/loyaltyCard.ts';
import { recommendationResolvers } from './menu/recommendations.ts';
import { orderResolvers } from './orders/orders.ts';
import { accountPaymentResolvers } from './payments/accounts.ts';
import { giftResolvers } from './payments/gifts.ts';
import { restaurantResolvers } from './restaurants/restaurants.ts';

/**
 * A new map for the main API has to be added here as well as imported. Gateway maps have another
 * type and stay out: of the two that recommendations.ts exports, only recommendationResolvers is
 * listed.
 */
export const mainResolvers: MainResolvers[] = [
  signInResolvers,
  accountResolvers,
  supportResolvers,
  restaurantResolvers,
  recommendationResolvers,
  orderResolvers,
  favoriteResolvers,
  loyaltyCardResolvers,
  couponResolvers,
  liftTheLidResolvers,
  accountPaymentResolvers,
  giftResolvers,
];
