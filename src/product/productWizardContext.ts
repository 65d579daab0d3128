import { createContext, useContext } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import { MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import noop from '@/core/utils/noop';
import type { Combo, Item, Product } from '@/menu/model/menuObject';
import type { PickerSelections } from '@/menu/model/selections';
import type { ManualModifications, SlotCustomization, UserSelections } from './model/userSelections';

export interface ProductWizardContextValue {
  /** What the page was opened for. */
  menuObject: Product;
  productQuantity: number;
  /** For a picker, the option that its aspects resolve to. */
  selectedProduct: Item | Combo;
  setProductQuantity: (quantity: number) => void;
  submitCustomizations: (customization: SlotCustomization) => void;
  /** Also puts every slot and modifier back to the defaults of the new option. */
  updatePickerAspectSelections: (aspects: PickerSelections) => void;
  /**
   * Returns whether the menu has lost something in the page's line since the page opened. The defaults have then taken
   * its place.
   */
  dropSoldOut: (line: CartEntry) => boolean;
  userSelections: UserSelections;
  /** What the guest has changed at any time since the page opened. */
  manualModifications: Partial<ManualModifications>;
  /** Whether slots or modifiers differ from their defaults now. */
  isDirty: boolean;
}

const noProduct = {} as Item;

export const ProductWizardContext = createContext<ProductWizardContextValue>({
  menuObject: noProduct,
  productQuantity: MIN_CART_QUANTITY,
  selectedProduct: noProduct,
  setProductQuantity: noop,
  submitCustomizations: noop,
  updatePickerAspectSelections: noop,
  dropSoldOut: () => false,
  userSelections: {},
  manualModifications: {},
  isDirty: false,
});

export const useProductWizardContext = () => useContext(ProductWizardContext);
