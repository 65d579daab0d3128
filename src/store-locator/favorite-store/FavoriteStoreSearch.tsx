export interface ChosenStore {
  storeId: string;
  storeNumber: string;
  storeAddress: string;
}

export interface FavoriteStoreSearchProps {
  isOpen: boolean;
  onClose: () => void;
  onStoreSelect: (store: ChosenStore) => void;
}

/** Will let a guest pick a favourite restaurant from those nearby. */
export function FavoriteStoreSearch(_: FavoriteStoreSearchProps) {
  return null;
}
