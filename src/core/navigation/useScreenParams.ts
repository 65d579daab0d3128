import { useRoute } from '@react-navigation/native';
import type { ParamsOf, Route } from './destination';

const none = {};

/**
 * What the calling screen was opened with; the route names their type. They stay the same while another screen lies
 * over it. A link may leave any of them out.
 */
export const useScreenParams = <Name extends Route>(_route: Name) =>
  (useRoute().params ?? none) as Partial<ParamsOf<Name>>;
