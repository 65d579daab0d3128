import { useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';
import { useSheet } from '@/vq-fs-app/sheets/sheetContext';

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
