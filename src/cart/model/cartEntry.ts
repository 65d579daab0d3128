import type { CartEntryType, ComboSlotUiPattern } from '@/core/constants/ordering';
import type { ContentImage } from '@/ui/picture/imageAsset';

/** One line of the cart, or one of the choices beneath it. */
export interface CartEntry {
  cartId: string;
  /** The menu object's id; for an option or a modifier its key within the item. */
  _id: string;
  /** The id that the servers read. Empty if it is the same as `_id`. */
  sanityId: string;
  type: CartEntryType;
  name: string;
  quantity: number;
  /** Cents; on a line of its own for all its units together. */
  price?: number;
  children: CartEntry[];
  /** What each till system calls the object, by the system's key. */
  vendorConfigs: Record<string, unknown>;
  image?: ContentImage | null;
  /** The page that the line was built on. */
  url: string;
  pickerSelections: Record<string, string>;
  uiPattern?: ComboSlotUiPattern;
  menuObjectSettings?: { limitPerOrder?: number | null } | null;
  productHierarchy?: Partial<Record<'L1' | 'L2' | 'L3' | 'L4' | 'L5', string | null>>;
  reorder?: boolean;
  isDonation?: boolean;
  isExtra?: boolean;
  isUpsell?: boolean;
  recommendationToken?: string;
  recommender?: string;
  rewardEligible?: boolean;
  labelAsPerPerson?: boolean;
  offerVendorConfigs?: Record<string, unknown>;
}
