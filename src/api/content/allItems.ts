/*
 * Puts together the query for recommended menu items from fragment texts, joined as plain strings
 * and handed to `lazyDocument`. `ItemFragment` and the query share the `item` text, so a field
 * added there reaches both. The answer's types aren't derived from these texts, so a changed
 * selection may need the same change in `RecommendedItem`.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { lazyDocument } from '../lazyDocument.ts';
import type { Item, ItemFilter } from './generated/schema';

// `_LANG_` stands for the guest's language, which is written in when the request leaves.

const vendorConfigs = `
fragment VendorConfigsFragment on VendorConfigs {
  productNumber { ...VendorConfigFragment }
  productNumberDelivery { ...VendorConfigFragment }
  connector { ...VendorConfigFragment }
  connectorDelivery { ...VendorConfigFragment }
}
fragment VendorConfigFragment on VendorConfig {
  pluType
  parentSanityId
  pullUpLevels
  constantPlu
  quantityBasedPlu { quantity plu qualifier }
  multiConstantPlus { quantity plu qualifier }
  parentChildPlu { plu childPlu }
  sizeBasedPlu { comboPlu comboSize }
}`;

const menuImage = `
fragment MenuImageFragment on Image {
  hotspot { x y height width }
  crop { top bottom left right }
  asset {
    metadata { palette { dominant { background foreground } } }
    _id
  }
}`;

/**
 * Spreads three fragments that it doesn't define. `item` supplies their texts, so this one can't
 * be sent without them.
 */
const itemOption = `
fragment ItemOptionFragment on ItemOption {
  _key
  _type
  name { locale: _LANG_ }
  minAmount
  maxAmount
  injectDefaultSelection
  allowMultipleSelections
  componentStyle
  upsellModifier
  displayModifierMultiplierName
  options {
    _key
    _type
    name { locale: _LANG_ }
    default
    nutrition { ...NutritionFragment }
    vendorConfigs { ...VendorConfigsFragment }
    modifierMultiplier {
      multiplier
      prefix { locale: _LANG_ }
      vendorConfigs { ...VendorConfigsFragment }
      modifier {
        image { ...MenuImageFragment }
        imageDescription { locale: _LANG_ }
        vendorConfigs { ...VendorConfigsFragment }
      }
    }
  }
}`;

/**
 * Used for the item, for the item with modifiers and for each option, so all three have the same
 * fields.
 */
const nutrition = `
fragment NutritionFragment on Nutrition {
  calories
  fat
  saturatedFat
  transFat
  cholesterol
  sodium
  salt
  carbohydrates
  fiber
  sugar
  proteins
  weight
}`;

/**
 * Each fragment's text is appended once, here, even where `ItemOptionFragment` spreads it as well.
 * GraphQL rejects a document that defines two fragments of one name, so the smaller texts must not
 * bring along their own copies.
 */
const item = `
fragment ItemFragment on Item {
  _id
  _type
  name { locale: _LANG_ }
  image { ...MenuImageFragment }
  rewardEligible
  isDummyItem
  labelAsPerPerson
  operationalItem { daypart }
  vendorConfigs { ...VendorConfigsFragment }
  nutrition { ...NutritionFragment }
  nutritionWithModifiers { ...NutritionFragment }
  options { ...ItemOptionFragment }
  productHierarchy { L1 L2 L3 L4 L5 }
}
${menuImage}${itemOption}${vendorConfigs}${nutrition}`;

/**
 * Members that keep the schema's type. `name` and `options` are left out because `RecommendedItem`
 * gives them narrower types.
 */
type PlainMember =
  | '_id'
  | '_type'
  | 'image'
  | 'rewardEligible'
  | 'isDummyItem'
  | 'labelAsPerPerson'
  | 'operationalItem'
  | 'vendorConfigs'
  | 'nutrition'
  | 'nutritionWithModifiers'
  | 'productHierarchy';

/**
 * `name` and `description` have just the aliased member that the query asks for. `options` shows
 * only `_key`, though the query loads more; widen the type before using another member.
 */
interface RecommendedItem extends Pick<Item, PlainMember> {
  name: { locale: string | null } | null;
  description: { localeRaw: unknown } | null;
  options: { _key: string }[] | null;
}

export const ItemFragment = lazyDocument(item);

/** The menu items behind a list of recommended products. */
const AllItemsQuery: TypedDocumentNode<{ allItems: RecommendedItem[] }, { where: ItemFilter }> =
  lazyDocument(`
query allItems($where: ItemFilter) {
  allItems(where: $where) {
    ... on Item {
      ...ItemFragment
      description { localeRaw: _LANG_Raw }
    }
  }
}
${item}`);

export default AllItemsQuery;
