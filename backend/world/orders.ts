import type { World } from './world.ts';

export interface Order {
  id: string;
  guestId?: string;
  storeNumber: string;
  status: string;
  createdAt: string;
}

export function seedOrders(_world: World): void {}
