import { useOrderContext } from '@/cart/orderContext';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import type { NextStep } from '../model/nextStep';
import { countLocatorScreens } from './countLocatorScreens';

const pages = { offers: routes.offers, home: routes.base, menu: routes.menuMain } as const;

/** Takes a guest who has chosen a store from the locator to where they go next. */
export function useGoOn() {
  const { errand } = useLocationContext();
  const { reorder } = useOrderContext();
  const { navigate } = useNavigation();

  return (step: Exclude<NextStep, 'menuItem'>) => {
    if (step === 'pastOrder') return reorder.setShouldHandleReorder(true);
    const popCurrent = countLocatorScreens();
    if (step === 'pickupMode') return navigate(routes.pickupMode, { popCurrent });
    // A guest who turns to offers or catering has given up what waited.
    if (step === 'offers' || step === 'menu') errand.drop();
    const returnTo = errand.storeChosen();
    navigate(step === 'returnPage' ? outsidePath(returnTo || routes.menu) : pages[step], { popCurrent });
  };
}
