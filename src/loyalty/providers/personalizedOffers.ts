/*
 * Loads the content behind personalized offers and combines it with what the engine says of an
 * offer. `fetchPersonalizedOfferData` turns the answers of its queries into lookup maps, and
 * `mergePersonalizedData` takes those maps and one engine offer and builds a single offer. The
 * merge loads nothing itself, so the maps have to be fetched first.
 */
import type { ApolloClient } from '@apollo/client';
import { PlaceholderFieldsDocument } from '@/api/content/generated/features';
import {
  LoyaltyOfferConfigsDocument,
  LoyaltyOfferTemplatesDocument,
} from '@/api/content/generated/incentives';
import { getCmsOffersMapByLoyaltyId } from '@/cart/model/pricing/discountOffers';
import type { PlaceholderField } from '@/content/smartBlocks';
import type { TransformSmartBlockContent } from '@/content/useLocaleSmartBlockContent';
import type { LocaleBlocks } from '../model/blocks';
import type { EngineOffer } from '../model/engineRecords';
import type { LoyaltyOffer } from '../model/incentives';

export interface PersonalizedOfferData {
  /** Both by the engine's ids. */
  configMap: Partial<Record<string, LoyaltyOffer>>;
  templateMap: Partial<Record<string, LoyaltyOffer>>;
  /**
   * By the field's own document `_id`, unlike the two maps above.
   */
  placeholderFieldsMap: Partial<Record<string, PlaceholderField>>;
}

interface PersonalizedRequest {
  client: ApolloClient;
  /** The content system's address. */
  uri: string;
  templatesIds: string[];
  configOffersIds: string[];
}

export async function fetchPersonalizedOfferData(
  request: PersonalizedRequest,
): Promise<PersonalizedOfferData> {
  const { client, uri, templatesIds, configOffersIds } = request;
  const context = { uri };
  // The queries run side by side, and one rejection rejects the whole call, so a caller gets all
  // the maps or none.
  const [configs, templates, fields] = await Promise.all([
    client.query({ query: LoyaltyOfferConfigsDocument, variables: { ids: configOffersIds }, context }),
    client.query({ query: LoyaltyOfferTemplatesDocument, variables: { ids: templatesIds }, context }),
    client.query({ query: PlaceholderFieldsDocument, context }),
  ]);
  return {
    configMap: getCmsOffersMapByLoyaltyId(configs.data?.allConfigOffers),
    templateMap: getCmsOffersMapByLoyaltyId(templates.data?.allOfferTemplates),
    placeholderFieldsMap: Object.fromEntries(
      (fields.data?.allPlaceholderFields ?? []).map((field) => [field._id, field]),
    ),
  };
}

interface Merge extends PersonalizedOfferData {
  engineOffer: EngineOffer;
  transformSmartBlockContent: TransformSmartBlockContent;
}

/** The config offer, with what the engine knows of it and its template's texts and pictures laid over. */
export function mergePersonalizedData(merge: Merge): Partial<LoyaltyOffer> {
  const { engineOffer, configMap, templateMap, placeholderFieldsMap, transformSmartBlockContent } = merge;
  // Either lookup may find nothing. The merge then goes on without that document, which is why the
  // result is partial.
  const config = configMap[engineOffer.configId ?? ''];
  const template = templateMap[engineOffer.templateId ?? ''];
  const interpolationSourceObject = { engineOffer, template, config };
  const fill = (blockContent?: LocaleBlocks) =>
    blockContent
      ? transformSmartBlockContent({ blockContent, interpolationSourceObject, placeholderFieldsMap })
      : null;
  const images = template?.localizedImage?.locale;
  // Later spreads win. Once a template is found, its name and description replace the config's,
  // and a text it lacks becomes null. Pictures are replaced only if the template has them: a
  // localized image with neither an app nor a kiosk version leaves the config's in place.
  return {
    ...config,
    isStackable: engineOffer.isStackable,
    metadata: engineOffer.metadata,
    loyaltyEngineId: engineOffer.id,
    ...(template && { name: fill(template.name), description: fill(template.description) }),
    ...((images?.app || images?.kiosk) && { localizedImage: template?.localizedImage }),
    ...(template?.backgroundImage && { backgroundImage: template.backgroundImage }),
  };
}
