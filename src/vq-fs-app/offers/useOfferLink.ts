import { useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';

/** Opens an offer's page, also from within its terms. */
export function useOfferLink() {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  return (url: string, title: string) => {
    closeSheet();
    navigation.navigate('inAppBrowser', { url, title });
    return false;
  };
}
