/*
 * Lets the user change one slot's item and its modifiers as a draft, which reaches the page's
 * selections when it is saved. The header, option list, modifiers and button all draw from the
 * same draft, and choices made in them go back into it. Each way back, by the arrow or by the
 * navigator, goes through `goBack`, which leaves, saves or asks. Saving submits first and then
 * returns to the first step.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { useRumPageView } from '@/core/performance/useRumPageView';
import noop from '@/core/utils/noop';
import { useToggleState } from '@/core/utils/useToggleState';
import { ScreenScrollView } from '@/menu/components/ScreenScrollView';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { getModifiersDefaultOptions } from '../model/modifiers/userModifications';
import { ProductWizardUtils } from '../model/productWizardUtils';
import { findUnmetChoice } from '../model/requirements';
import { type SlotItem, withCustomization } from '../model/userSelections';
import { ProductCustomizationFixedHeader, ProductCustomizationPanel } from '../page/layoutParts';
import { useProductWizardContext } from '../productWizardContext';
import { ProductCustomizationBackButton } from './ProductCustomizationBackButton';
import { ProductCustomizationCta } from './ProductCustomizationCta';
import { ProductCustomizationHeader } from './ProductCustomizationHeader';
import { ProductCustomizationModifiers } from './ProductCustomizationModifiers';
import { ProductCustomizationOptions } from './ProductCustomizationOptions';
import { useSlotDraft } from './useSlotDraft';

/** Whether going back saves a slot's changes without asking. */
const useEnableAutoSaveComboSlotChanges = () =>
  useExperiments().variant(RunningExperiments.AutoSaveComboSlotChanges, 'treatment');

/** The header's greatest height. It is fixed, so that the list below doesn't move when the header grows. */
const HEADER_HEIGHT = { item: 110, inSlot: 128 };

/** Going back returns to the first step of the page. Any other navigation leaves the page. */
function useBackWithinPage(onBack: () => void) {
  // The hook must run below a navigator's screen, since it holds back the removal of that screen.
  const navigation = useNavigation();
  // Removal is prevented the whole time this step is mounted, even without changes, since going
  // back should change the step and not the screen.
  usePreventRemove(true, ({ data: { action } }) => {
    // Dispatching the same action again lets it through, because React Navigation marks on it the
    // screens that have already been asked. A newly built action would be stopped here again.
    if (action.type === 'GO_BACK' || action.type === 'POP') onBack();
    else navigation.dispatch(action);
  });
}

/** The second step of the product page: what fills one slot, and how it is made. */
export function ProductCustomization({ itemToCustomize }: { itemToCustomize: SlotItem }) {
  useRumPageView('product-customization', 'Product Customization');
  const { formatMessage } = useIntl();
  const { menuObject, userSelections, submitCustomizations } = useProductWizardContext();
  const { slotKeyToCustomize: slotKey, goToHome } = useProductWizardFlow();
  const savesOnLeaving = useEnableAutoSaveComboSlotChanges();
  // Folds the list of options away. The modifiers below stay visible either way.
  const [isCollapsed, toggleCollapse] = useToggleState();
  // A slot without saved modifiers starts from an empty map.
  const { drawn, getNewest, hasChanges, chooseItem, chooseModifiers, reset } = useSlotDraft({
    slotKey,
    selectedItem: itemToCustomize,
    modifiers: userSelections.modifiers?.[slotKey] ?? {},
  });
  // `edition` serves as the key of the modifiers below. When it changes, React mounts them anew,
  // which drops any state the controls hold and gives them fresh handlers.
  const { selectedItem, modifiers, edition } = drawn;
  // Undefined when the selections have no combo slot under this key. The header then gets the
  // smaller minimum height.
  const comboSlot = userSelections.comboSlot?.get(slotKey)?.comboSlot;
  const hasOptions = ProductWizardUtils.IsCustomizable(comboSlot);

  const save = () => {
    // Reads the draft at the moment of the call, not the `drawn` of the last render. Submitting
    // comes before leaving the step.
    submitCustomizations(getNewest());
    goToHome();
  };
  // Confirming saves and leaves, and cancelling leaves without submitting, which discards the
  // draft. Dismissing does nothing, so the user stays here with the changes intact.
  const [UnsavedDialog, askToSave] = useDialogModal({
    showCancel: true,
    onConfirm: save,
    onCancel: goToHome,
    onDismiss: noop,
    modalAppearanceEventMessage: 'Confirmation: save customizations before leaving',
  });
  // An unchanged draft leaves at once, with no submit and no question. With changes, the
  // experiment's treatment saves silently and everyone else gets the dialog.
  const goBack = () => {
    if (!hasChanges()) goToHome();
    else if (savesOnLeaving) save();
    else askToSave();
  };
  // Gives the system's back gesture or button the same three outcomes as the arrow on the page.
  useBackWithinPage(goBack);

  return (
    <ProductCustomizationPanel testID="product-customization">
      <ProductCustomizationBackButton onBackButtonClick={goBack} />
      <ProductCustomizationFixedHeader
        borderBottomWidth={hasOptions ? 0 : 1}
        minHeight={comboSlot ? HEADER_HEIGHT.inSlot : HEADER_HEIGHT.item}
      >
        <ProductCustomizationHeader
          comboSlot={comboSlot}
          isClickable={hasOptions}
          isCollapsed={isCollapsed}
          toggleCollapse={toggleCollapse}
          selectedItem={selectedItem}
          modifierSelections={modifiers}
        />
      </ProductCustomizationFixedHeader>
      <ScreenScrollView>
        {hasOptions && !isCollapsed && (
          <ProductCustomizationOptions
            comboSlot={comboSlot}
            comboSlotOptions={comboSlot?.options ?? []}
            selectedItem={selectedItem}
            onSelectComboSlot={({ option }) => chooseItem(option)}
          />
        )}
        <ProductCustomizationModifiers
          key={edition}
          selectedItem={selectedItem}
          modifierSelections={modifiers}
          modifierDefaults={getModifiersDefaultOptions(selectedItem)}
          pickerAspectExclusions={ProductWizardUtils.GetPickerAspectExclusions(menuObject)}
          onModifierSelectionsChange={chooseModifiers}
          onResetModifierSelections={reset}
        />
      </ScreenScrollView>
      <ProductCustomizationCta
        selections={withCustomization(userSelections, drawn)}
        unmet={findUnmetChoice(selectedItem, modifiers)}
        onSave={save}
      />
      <UnsavedDialog
        heading={formatMessage({ id: 'unsavedChoicesHeading' })}
        body={formatMessage({ id: 'unsavedChoicesBody' })}
        confirmLabel={formatMessage({ id: 'saveChanges' })}
        cancelLabel={formatMessage({ id: 'discardChanges' })}
      />
    </ProductCustomizationPanel>
  );
}
export default ProductCustomization;
