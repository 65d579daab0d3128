/*
 * Picks between two screens of the product page and lays out the home one. The route flow gives
 * the step and the slot key, the wizard context gives what the guest has selected, and the two
 * together decide whether a combo slot is being customized. Otherwise the picture, choices and
 * nutrition scroll, while the call to action stays below the scroll view.
 */
import type { Ref } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { ScreenScrollView } from '@/menu/components/ScreenScrollView';
import { useScrollContext } from '@/ui/scroll/scrollContext';
import { ProductCustomization } from '../customization/ProductCustomization';
import { NutritionInformation } from '../disclaimers/NutritionInformation';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { useScrollRestoration } from '../hooks/useScrollRestoration';
import { useShowStaticMenu } from '../hooks/useShowStaticMenu';
import { ProductWizardStep } from '../model/routeState';
import { useProductWizardContext } from '../productWizardContext';
import { LayoutContainerWrapper } from './layoutParts';
import { ProductHome } from './ProductHome';
import { ProductHomeCta } from './ProductHomeCta';
import { ProductOverview } from './ProductOverview';
import { ProductStaticMenuCta } from './ProductStaticMenuCta';

/** Shows the step that the route names. */
export function ProductLayout() {
  const { currentStep, slotKeyToCustomize } = useProductWizardFlow();
  const { userSelections } = useProductWizardContext();
  const showStaticMenu = useShowStaticMenu();
  const hasStaticPickers = useFlag(LaunchDarklyFlag.ENABLE_SHOW_PICKER_ASPECTS_IN_STATIC_MENU);
  const { scrollRef } = useScrollContext();
  const scrollRestoration = useScrollRestoration(String(currentStep));

  // Undefined when the product has no combo slots, the key matches none or the slot has no item; a
  // customization step then falls through to the home layout.
  const itemToCustomize = userSelections.comboSlot?.get(slotKeyToCustomize)?.selectedItem;
  if (currentStep === ProductWizardStep.ProductCustomization && itemToCustomize) {
    // The key remounts the screen for another slot, so local state from one slot does not carry
    // over.
    return <ProductCustomization key={slotKeyToCustomize} itemToCustomize={itemToCustomize} />;
  }

  // The flag matters with the static menu alone: there, switched off, it removes ProductHome
  // altogether, while the ordinary menu shows ProductHome with false.
  const showStaticPickers = showStaticMenu && Boolean(hasStaticPickers);
  return (
    <LayoutContainerWrapper>
      <ScreenScrollView ref={scrollRef as Ref<never>} {...scrollRestoration}>
        <ProductOverview />
        {(!showStaticMenu || showStaticPickers) && <ProductHome showStaticPickers={showStaticPickers} />}
        <NutritionInformation />
      </ScreenScrollView>
      {showStaticMenu ? <ProductStaticMenuCta showStaticPickers={showStaticPickers} /> : <ProductHomeCta />}
    </LayoutContainerWrapper>
  );
}
