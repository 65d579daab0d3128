import { type GenericNavigation, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useNavigation as usePathNavigation } from './path-based/useNavigation';

/** Goes back, unless the guest has left meanwhile: what is in sight then isn't ours to close. */
export function useCloseScreen() {
  const { isFocused } = useNavigation<GenericNavigation<ParamListBase>>();
  const { goBack } = usePathNavigation();
  return () => {
    if (isFocused()) goBack();
  };
}
