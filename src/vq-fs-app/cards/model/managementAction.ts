import type { IconKey } from '@/vq-design-system/src/components/icons/icons';
import type { FsRoute } from '../../navigation/routes';
import type { FsNavigation } from '../../navigation/useFsNavigation';

/** One row of a card's settings. */
export interface ManagementAction {
  id: string;
  variant: IconKey;
  headline: string;
  text: string;
  routeName: FsRoute;
  routeParams?: object;
  /** Is called in place of opening the route. */
  onRouteHandle?: (navigation: FsNavigation) => void | Promise<void>;
}
