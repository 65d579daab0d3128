import type { FsNavigation } from '../../navigation/useFsNavigation';

/** Runs the handler each time the screen comes into view. Gives what ends that. */
const onGoBackScreen = (navigation: Partial<Pick<FsNavigation, 'addListener'>>, handler: () => void) =>
  navigation.addListener?.('focus', handler);

export const useOnScreenGoBack = () => ({ onGoBackScreen });
