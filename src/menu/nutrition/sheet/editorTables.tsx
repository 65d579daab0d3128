/*
 * Draws the nutrition tables from the editors' content and fills them with one item's values.
 * `Nutrition` fetches the tables and the rounding function and passes them down through table,
 * group and item, where `formatMeasure` looks up the value by the `nutritionKey` the editors
 * chose. Each level returns null when it lacks what it needs, so incomplete content leaves gaps
 * out and not empty rows.
 */
import { useIntl } from 'react-intl';
import type {
  NutritionItemFragment,
  NutritionItemGroupFragment,
  NutritionTableFragment,
} from '@/api/content/generated/menuData';
import type { NutrientKey, Nutrition as NutritionRecord } from '../../model/nutrition/nutritionRecords';
import { useFeatureNutrition } from '../useFeatureNutrition';
import { ContentWrapper, Nutrient, NutrientValue, TableHeader } from './tableParts';

interface Values {
  nutritionInfo: NutritionRecord;
  roundNutritionValue: (value: number) => number;
}

/**
 * The part that a main measure and its additional one have in common, so one function can format
 * both.
 */
type Measure = Pick<NutritionItemFragment, 'nutritionKey' | 'unit'>;

/**
 * Gives undefined when the value or the unit is missing, but keeps a value of 0. Grouping is off:
 * 1250 stays "1250" and does not become "1,250", while the decimal sign still follows the locale.
 */
function formatMeasure(
  measure: Measure | undefined,
  { nutritionInfo, roundNutritionValue }: Values,
  locale: string,
) {
  // Without a measure the lookup key is undefined, which finds no value and ends in the undefined
  // result below.
  const value = nutritionInfo[measure?.nutritionKey as NutrientKey];
  const unit = measure?.unit?.locale;
  return value == null || !unit
    ? undefined
    : `${roundNutritionValue(value).toLocaleString(locale, { useGrouping: false })} ${unit}`;
}

type NutritionItemProps = Values & {
  nutritionItem: NutritionItemFragment;
  isNested?: boolean;
  testID?: string;
};

export function NutritionItem({ nutritionItem, isNested, testID, ...values }: NutritionItemProps) {
  const { locale } = useIntl();
  const label = nutritionItem.name?.locale;
  const primary = formatMeasure(nutritionItem, values, locale);
  // Just the first additional item is shown. With "250 kcal" and "1046 kJ" the row reads "250 kcal
  // / 1046 kJ".
  const additional = formatMeasure(nutritionItem.additionalItems?.[0], values, locale);
  // The additional value cannot stand alone: without a label or a primary value the row is
  // dropped.
  if (!label || !primary) return null;
  return (
    <Nutrient {...{ label, isNested, testID }}>
      <NutrientValue testID="primary-item-nutrition-value">{primary}</NutrientValue>
      {additional && (
        <NutrientValue testID="additional-item-nutrition-value">{` / ${additional}`}</NutrientValue>
      )}
    </Nutrient>
  );
}

export function NutritionItemGroup({
  nutritionItemGroup: { mainItem, lineItems },
  ...values
}: Values & { nutritionItemGroup: NutritionItemGroupFragment }) {
  // Without a main item the line items go too, since they are indented as parts of it. A main item
  // that merely has no value hides its own row, and the line items stay.
  if (!mainItem) return null;
  return (
    <ContentWrapper testID="nutrition-item-group">
      <NutritionItem nutritionItem={mainItem} testID="nutrition-item-group-main-item" {...values} />
      {lineItems?.map((item) => (
        <NutritionItem
          key={item.nutritionKey}
          nutritionItem={item}
          isNested
          testID="nutrition-item-group-line-item"
          {...values}
        />
      ))}
    </ContentWrapper>
  );
}

export function NutritionTable({
  nutritionTable: { title, items },
  ...values
}: Values & { nutritionTable: NutritionTableFragment }) {
  // A table needs both a title and items; one without the other is not drawn.
  if (!title?.locale || !items?.length) return null;
  return (
    <ContentWrapper testID="nutrition-table">
      <TableHeader title={title.locale} />
      {items.map((item) => {
        // Single items carry `nutritionKey` themselves, and groups carry it inside `mainItem`.
        // This check also narrows the type for both branches.
        if ('nutritionKey' in item)
          return <NutritionItem key={item.nutritionKey} nutritionItem={item} {...values} />;
        return (
          <NutritionItemGroup
            key={item._key ?? item.mainItem?.nutritionKey}
            nutritionItemGroup={item}
            {...values}
          />
        );
      })}
    </ContentWrapper>
  );
}

/** The tables as the menu's editors have laid them out. */
export function Nutrition({ nutritionInfo }: Pick<Values, 'nutritionInfo'>) {
  const { nutritionTables, featureNutritionLoading, roundNutritionValue } = useFeatureNutrition();
  // Waiting matters for the numbers too: until loading ends, `roundNutritionValue` returns values
  // unrounded, and they would change before the reader's eyes.
  if (featureNutritionLoading || nutritionTables.length === 0) return null;
  return (
    <ContentWrapper testID="nutrition-v2">
      {nutritionTables.map((table) => (
        <NutritionTable key={table._key} nutritionTable={table} {...{ nutritionInfo, roundNutritionValue }} />
      ))}
    </ContentWrapper>
  );
}
