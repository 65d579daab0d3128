import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

// Used both by the screen table and by the main menu, which preloads them.

export const MenuContent = lazyScreen(() => import('./sections/MenuContent'), 'MenuContent');
export const ProductDetail = lazyScreen(() => import('./product/ProductDetail'), 'ProductDetail');
