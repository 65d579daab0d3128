import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';

/** Gives a press handler that opens the page in the mini-app's browser, which no sheet may cover. */
export function useInAppLink(url: string) {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  return () => {
    closeSheet();
    navigation.navigate('inAppBrowser', { url });
  };
}
