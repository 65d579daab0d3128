import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

// The pages that a tile leads to. They stand apart from the table of screens, so that the main menu can load them ahead.

export const MenuContent = lazyScreen(() => import('./sections/MenuContent'), 'MenuContent');
export const ProductDetail = lazyScreen(() => import('./product/ProductDetail'), 'ProductDetail');
