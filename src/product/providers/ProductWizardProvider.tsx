/*
 * Holds the state behind one product page and hands it to the children through
 * ProductWizardContext. The first render seeds the quantity and the selections from the product's
 * defaults, together with a cart line that is being edited or choices kept from before. Later
 * changes to selections go through toPageState, whose result is spread into the context value. The
 * selected option isn't stored but computed on each render from the picker aspects, and without
 * one the page shows MenuItemUnavailable.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import { MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useErrandItem } from '@/core/navigation/location/useErrandItem';
import { MenuItemUnavailable } from '@/menu/components/MenuItemUnavailable';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { optionToUrl } from '@/menu/model/identifiers';
import type { Product } from '@/menu/model/menuObject';
import { rebuildLine } from '@/menu/model/product/rebuildLine';
import type { PickerSelections } from '@/menu/model/selections';
import { useEditingCartEntry } from '../hooks/useEditingCartEntry';
import { toPageState } from '../model/pageState';
import { ProductWizardUtils } from '../model/productWizardUtils';
import { type SlotCustomization, withCustomization } from '../model/userSelections';
import { ProductWizardContext } from '../productWizardContext';

/** The choices that a guest without a store had made on this page, before they went to find one. */
function useEarlierChoices(product: Product) {
  const { item, take } = useErrandItem<CartEntry>('menuItemChoices');
  // Runs after the first render, so the state initializers of the provider have read the item
  // before take is called.
  useEffect(() => void take(), [take]);
  // An item left for another product fails this comparison and is ignored, although take is called
  // for it as well.
  return item?.url === optionToUrl(product) ? item : undefined;
}

/** Owns the choices of one product page. They start from the product's defaults, or from an earlier line. */
export function ProductWizardProvider({ product, children }: PropsWithChildren<{ product: Product }>) {
  const earlierChoices = useEarlierChoices(product);
  // A cart line that is being edited wins over the kept choices.
  const earlierLine = useEditingCartEntry() ?? earlierChoices;
  // With || rather than ??, a quantity of 0 also becomes the minimum.
  const [productQuantity, setProductQuantity] = useState(earlierLine?.quantity || MIN_CART_QUANTITY);
  // The initializer runs on the first render only. A later change of product leaves the choices
  // alone until one of the functions below rebuilds them.
  const [state, setState] = useState(() =>
    toPageState(
      product,
      ProductWizardUtils.SetDefaultSelections({ menuObject: product, cartEntryOverrides: earlierLine }),
    ),
  );
  // As the menu had it when the choices were made. It gives a new object whenever the store's prices are read anew.
  const [chosenFrom, setChosenFrom] = useState(product);
  const pricing = useMenuOptionsContext();
  const selectedProduct = ProductWizardUtils.ComputeSelectedOption(
    product,
    state.userSelections.pickerAspects,
  );

  // Builds on the state passed to the updater, so two customizations submitted before the next
  // render both count.
  const submitCustomizations = (customization: SlotCustomization) =>
    setState(({ userSelections, manualModifications }) =>
      toPageState(product, withCustomization(userSelections, customization), manualModifications),
    );
  // The old selections aren't read here. Only the record of manual changes carries over, with
  // pickerAspects set to true.
  const updatePickerAspectSelections = (pickerSelectionOverrides: PickerSelections) =>
    setState(({ manualModifications }) =>
      toPageState(
        product,
        ProductWizardUtils.SetDefaultSelections({ menuObject: product, pickerSelectionOverrides }),
        {
          ...manualModifications,
          pickerAspects: true,
        },
      ),
    );

  // Compares by object identity first, so rebuildLine runs only once the menu has supplied a new
  // product object. A line that can still be rebuilt gives false and leaves chosenFrom as it was,
  // so the next call checks again.
  const dropSoldOut = (line: CartEntry) => {
    if (!selectedProduct || product === chosenFrom || rebuildLine(line, selectedProduct, pricing))
      return false;
    // Makes a second call with the same product return false instead of resetting the choices
    // again.
    setChosenFrom(product);
    setState(({ manualModifications }) =>
      toPageState(
        product,
        ProductWizardUtils.SetDefaultSelections({ menuObject: product, cartEntryOverrides: line }),
        manualModifications,
      ),
    );
    return true;
  };

  // Stands before the early return below because React needs the same hooks to run on each render.
  useEffect(() => {
    if (selectedProduct) return;
    defaultLogger.error({
      errorMessage: `No selected product. Check data config for menu item with id: ${product._id} and name: ${product.name?.locale}`,
    });
  }, [selectedProduct, product]);

  if (!selectedProduct) return <MenuItemUnavailable />;
  return (
    <ProductWizardContext
      value={{
        menuObject: product,
        productQuantity,
        selectedProduct,
        setProductQuantity,
        submitCustomizations,
        updatePickerAspectSelections,
        dropSoldOut,
        ...state,
      }}
    >
      {children}
    </ProductWizardContext>
  );
}
