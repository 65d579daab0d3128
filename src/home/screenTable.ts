import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

export const homeScreens: ScreenTable = [
  { route: ROUTES.ACCOUNT.WEATHER, screen: lazyScreen(() => import('./weather/screens/WeatherSettings'), 'WeatherSettings') },
];
