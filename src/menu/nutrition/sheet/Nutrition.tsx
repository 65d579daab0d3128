/*
 * Gives any pressable element a nutrition sheet. `Nutrition` clones the element with its own
 * `onPress`, which counts the press, logs it and opens the sheet through the shared `sheetOpen`
 * state. The sheet is drawn when that state is open and this instance has been pressed, and it
 * holds one panel for each entry that passes `hasPanel`, followed by the disclaimer. When the
 * shared state closes, the count returns to zero.
 */
import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { WEB_APP_MODAL_CONTENT_MAX_WIDTH } from '@/core/constants/appConstants';
import { useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useUIContext } from '@/core/ui-state/uiContext';
import { ModalSheet } from '@/ui/sheet/ModalSheet';
import { Text } from '@/vq-design-system/src';
import { hasPanel, type NutritionFactsEntry, toLoggedItemPath } from '../../model/nutrition/nutritionFacts';
import { ItemNutrition } from './ItemNutrition';
import { ContentWrapper } from './tableParts';

export function NutritionModalDisclaimer() {
  const { formatMessage } = useIntl();
  return (
    <Text variant="bodyXs" color="secondary_1">
      {formatMessage({ id: 'nutritionDisclaimer' })}
    </Text>
  );
}

interface PanelsProps {
  nutritionFacts: readonly NutritionFactsEntry[];
}

/**
 * The keys are positions after the filter. Entries without a panel take no number.
 */
function NutritionPanels({ nutritionFacts }: PanelsProps) {
  const followsEditors = useFlag(LaunchDarklyFlag.ENABLE_FEATURE_NUTRITION_INTEGRATION);
  const showsAllergens = useFlag(LaunchDarklyFlag.ENABLE_STATIC_MENU_ALLERGENS);
  // Indexes as keys, because a combo can contain the same item twice.
  const panels = nutritionFacts.filter(hasPanel).map((entry, index) => ({ entry, key: index }));
  return (
    <ContentWrapper maxWidth={WEB_APP_MODAL_CONTENT_MAX_WIDTH} alignSelf="center" p="4">
      {panels.map(({ key, entry }) => (
        <ItemNutrition
          key={key}
          {...entry}
          nutritionInfo={entry.facts}
          enableFeatureNutritionIntegration={followsEditors}
          enableStaticMenuAllergens={showsAllergens}
        />
      ))}
      <NutritionModalDisclaimer />
    </ContentWrapper>
  );
}

const everywhere = ['analytics', 'marketing'] as const;

interface NutritionProps extends PanelsProps {
  /** The element that opens the sheet. It gets an `onPress`. */
  activatingElement: ReactElement<{ onPress?: () => void }>;
}

export function Nutrition({ nutritionFacts, activatingElement }: NutritionProps) {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { sheetOpen, setSheetOpen, resetSheet } = useUIContext();
  // A screen may have several of these, but the app has only one sheet. So the sheet's content is mounted only after
  // a press on this one.
  const [presses, setPresses] = useState(0);
  // Forgets the presses however the sheet was closed. Otherwise this content would appear again as
  // soon as another element opened the shared sheet.
  useEffect(() => {
    if (!sheetOpen) setPresses(0);
  }, [sheetOpen]);

  const onPress = () => {
    // The first entry stands for the whole list in the log, also for a combo. An empty list passes
    // undefined on.
    const path = toLoggedItemPath(nutritionFacts[0]?.itemId);
    // The count is also the sheet's key, so a press while it is open, from 1 to 2 for example,
    // mounts the content afresh.
    setPresses(presses + 1);
    // An open sheet is reset and not opened again, so the two `modal_opened` events are skipped.
    // The click below is logged either way.
    if (sheetOpen) {
      resetSheet();
    } else {
      // Read at the moment of the press, because a ref does not cause a render when the route
      // changes.
      const routeName = navigationRef.current?.getCurrentRoute()?.name;
      logger.event(
        'modal_opened',
        { element_name: 'nutrition information sheet', modal_type: 'bottom sheet', path: routeName },
        ['analytics'],
      );
      logger.event(
        'modal_opened',
        { modal: 'nutritional_information', modal_type: 'bottom_sheet', path },
        everywhere,
      );
      // React batches this with the new count, so both conditions for drawing the sheet are met in
      // the same render.
      setSheetOpen(true);
    }
    logger.event(
      'element_clicked',
      { element_name: 'nutritional_information', element: 'link', path },
      everywhere,
    );
  };

  // The clone's `onPress` replaces one the element already had.
  return (
    <>
      {cloneElement(activatingElement, { onPress })}
      {sheetOpen && presses > 0 && (
        <ModalSheet key={presses} title={formatMessage({ id: 'nutritionalInformation' })}>
          <NutritionPanels nutritionFacts={nutritionFacts} />
        </ModalSheet>
      )}
    </>
  );
}
