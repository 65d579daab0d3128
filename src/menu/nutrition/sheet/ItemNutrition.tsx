/*
 * Draws one item's panel: picture, name, nutrient tables, then additional information and
 * allergens where there are some. The tables come from one of two components that take the same
 * `nutritionInfo`: the one the editors lay out, or `AppTables`, which has a fixed layout per
 * region. `AppTables` gets its rows ready sorted into per serving and per hundred, and draws both
 * lists with the same function.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultItemNutritionInfoToHide } from '@/core/flags/flagVariations';
import Picture from '@/ui/picture/Picture';
import { Text, VStack } from '@/vq-design-system/src';
import { getUnitForNutrient } from '../../model/nutrition/nutrients';
import {
  getNutrientRows,
  type NutrientRow,
  type NutritionFactsEntry,
} from '../../model/nutrition/nutritionFacts';
import type { Nutrition } from '../../model/nutrition/nutritionRecords';
import { useMenuCalories } from '../useMenuCalories';
import { Allergens } from './Allergens';
import { Nutrition as EditorTables } from './editorTables';
import { ContentWrapper, Nutrient, NutrientValue, TableHeader } from './tableParts';

const PICTURE_SIDE = 160;

/**
 * The flag for European display picks the row layout and the way calories are written; the other
 * flag names the nutrients to leave out.
 */
function AppTables({ nutritionInfo }: { nutritionInfo: Nutrition }) {
  const { formatMessage, formatNumber } = useIntl();
  const { formatCalories } = useMenuCalories();
  const isEuropean = useFlag(LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY);
  // `??` falls back only on null or undefined, so an empty list from the flag is respected and
  // hides nothing by itself.
  const hidden = useFlag(LaunchDarklyFlag.HIDE_ITEMS_FROM_NUTRITION_INFO) ?? defaultItemNutritionInfoToHide;
  // `perHundred` can be absent, in which case its header is left out along with its rows.
  const { perServing, perHundred } = getNutrientRows(nutritionInfo, isEuropean ? 'eu' : 'us', hidden);

  // European calories go through `formatCalories`, which reads the same flag and adds the
  // kilojoules and units itself. Other values get at most one decimal and their unit: 12.34 is
  // written as 12.3 in an English locale.
  const drawRow = ({ key, label, value }: NutrientRow) => (
    <Nutrient key={key} label={formatMessage({ id: label })}>
      <NutrientValue>
        {isEuropean && key === 'calories'
          ? formatCalories(value)
          : `${formatNumber(value, { maximumFractionDigits: 1 })} ${getUnitForNutrient(key)}`}
      </NutrientValue>
    </Nutrient>
  );
  return (
    <ContentWrapper>
      <TableHeader title={formatMessage({ id: 'perServing' })} testID="per-serving-header" />
      {perServing.map(drawRow)}
      {perHundred && (
        <TableHeader title={formatMessage({ id: 'perOneHundredGOrMl' })} testID="per-mass-header" />
      )}
      {perHundred?.map(drawRow)}
    </ContentWrapper>
  );
}

/**
 * Each pair is a member of the additional information and the message id of its label. The order
 * here is the order on screen.
 */
const ADDITIONAL_LINES = [
  ['additives', 'additionalInfoAdditives'],
  ['ingredients', 'additionalInfoIngredients'],
  ['producerDetails', 'additionalInfoProducerDetails'],
] as const;

export function AdditionalInfo({
  additionalInfo,
}: {
  additionalInfo: NutritionFactsEntry['additionalItemInformation'];
}) {
  const { formatMessage } = useIntl();
  // A line without text in `locale` is filtered out together with its label, so no label stands
  // alone. The label, its colon and the value are separate pieces, which lets the value have its
  // own colour.
  return (
    <VStack space="2" pt="2">
      {ADDITIONAL_LINES.filter(([member]) => additionalInfo?.[member]?.locale).map(([member, id]) => (
        <Text key={member} variant="bodyS">
          {`${formatMessage({ id })}${formatMessage({ id: 'colon' })} `}
          <Text variant="bodyS" color="secondary_1">
            {additionalInfo?.[member]?.locale}
          </Text>
        </Text>
      ))}
    </VStack>
  );
}

/**
 * `facts` is left out because the panel gets the same record under the name `nutritionInfo`, as a
 * required prop.
 */
interface ItemNutritionProps extends Omit<NutritionFactsEntry, 'facts' | 'itemId'> {
  nutritionInfo: Nutrition;
  enableFeatureNutritionIntegration?: boolean;
  /**
   * Not enough by itself: the section also needs at least one allergen group, or its header would
   * stand over nothing.
   */
  enableStaticMenuAllergens?: boolean;
}

/** One item's panel in the nutrition sheet. */
export function ItemNutrition({
  itemName,
  itemImage,
  nutritionInfo,
  allergenGroups = [],
  additionalItemInformation,
  enableFeatureNutritionIntegration,
  enableStaticMenuAllergens,
}: ItemNutritionProps) {
  const { formatMessage } = useIntl();
  // The name must start with a capital for JSX to treat it as a component. Each choice runs its
  // own hooks inside itself, so a change of the flag swaps the component without upsetting the
  // order of hooks here.
  const Tables = enableFeatureNutritionIntegration ? EditorTables : AppTables;
  return (
    <ContentWrapper testID="item-nutrition" pb="5">
      {itemImage && (
        <Picture
          image={itemImage}
          alt={formatMessage({ id: 'itemImage' })}
          width={PICTURE_SIDE}
          height={PICTURE_SIDE}
          maxWidth="100%"
          alignSelf="center"
          rounded="2xl"
          objectFitContain
        />
      )}
      <Text variant="headingMd" textAlign="center" accessibilityRole="header" aria-level={2} pt="4">
        {itemName}
      </Text>
      <Tables nutritionInfo={nutritionInfo} />
      {additionalItemInformation && (
        <>
          <TableHeader
            title={formatMessage({ id: 'additionalInfoTitle' })}
            testID="additional-information-header"
          />
          <AdditionalInfo additionalInfo={additionalItemInformation} />
        </>
      )}
      {enableStaticMenuAllergens && allergenGroups.length > 0 && (
        <>
          <TableHeader title={formatMessage({ id: 'allergenInformation' })} testID="allergens-header" />
          <Allergens allergenGroups={allergenGroups} />
        </>
      )}
    </ContentWrapper>
  );
}
