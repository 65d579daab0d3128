import { type GenericNavigation, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useNavigation as usePathNavigation } from './path-based/useNavigation';

/** Navigation for after a wait. It does nothing when the guest has left the screen meanwhile. */
export function useNextStep() {
  const { isFocused } = useNavigation<GenericNavigation<ParamListBase>>();
  const { navigate } = usePathNavigation();
  const navigateIfHere: typeof navigate = (...destination) => {
    if (isFocused()) navigate(...destination);
  };
  return navigateIfHere;
}
