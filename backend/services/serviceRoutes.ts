import { financialRoutes } from '../financial/financial.ts';
import type { Route } from '../servers/httpServer.ts';
import { wordGameRoutes } from '../word-game/wordGame.ts';
import type { World } from '../world/world.ts';
import { appServiceRoutes } from './appServices.ts';
import { cardVaultRoutes } from './cards/cardVault.ts';
import { pageEncryptionRoutes } from './cards/pageEncryption.ts';
import { worldPayRoutes } from './cards/worldPay.ts';
import { collectorRoutes } from './collectors.ts';
import { contentCardRoutes } from './contentCards.ts';
import { controlRoutes } from './control.ts';
import { courierTrackingRoutes } from './courierTracking.ts';
import { flagRoutes } from './flagService.ts';
import { outboxRoutes } from './outbox.ts';
import { campaignPageRoutes } from './pages/campaignPages.ts';
import { giftCardShopRoutes } from './pages/giftCardShop.ts';
import { shopRoutes } from './pages/shop.ts';
import { supportChatRoutes } from './pages/supportChat.ts';
import { placeRoutes } from './places.ts';
import { userPoolRoutes } from './userPoolService.ts';
import { weatherRoutes } from './weather.ts';

/** The outside services that the app speaks to, and the control of the world for tests and developers. */
export const serviceRoutes = (world: World): Route[] => [
  ...userPoolRoutes(world),
  ...flagRoutes(world),
  ...contentCardRoutes(world),
  ...collectorRoutes(world),
  ...[...outboxRoutes(world), ...controlRoutes(world)].map((route) => ({ ...route, isPrivate: true })),
  ...placeRoutes(world),
  ...courierTrackingRoutes(world),
  ...cardVaultRoutes(world),
  ...pageEncryptionRoutes(world),
  ...worldPayRoutes(world),
  ...wordGameRoutes(world),
  ...financialRoutes(world),
  ...weatherRoutes(world),
  ...appServiceRoutes(world),
  ...shopRoutes,
  ...supportChatRoutes,
  ...campaignPageRoutes,
  ...giftCardShopRoutes,
  { path: '/', handle: () => new Response(null, { status: 302, headers: { location: '/outbox' } }) },
];
