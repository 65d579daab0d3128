import { useRoute } from '@react-navigation/native';
import { sanitizeNavigatorsName } from '@/core/navigation/activeRoute';

/** The calling screen's own path, which stays the same while another screen slides over it. */
export function useScreenPath() {
  const { name, path } = useRoute();
  return { pathname: sanitizeNavigatorsName(path || name), openedWith: path };
}
