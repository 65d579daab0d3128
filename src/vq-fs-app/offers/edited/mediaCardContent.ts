/*
 * Describes marketing's cards and asks the content system for them. A query names one group, for
 * before or after sign-up, and follows its references to the cards. `fetchSanityClient` sends it
 * to the dataset of the build and hands back the bare result.
 */
import { format } from 'date-fns/format';
import { getSanityBaseUrl } from '@/api/content-system/sanityEndpoints';
import { settings } from '@/core/config/settings';
import { now } from '@/core/time/clock';
import { requestJson } from '@/platform/services/http';
import type { Language } from '../../copy/copy';

type ByLanguage<T> = Partial<Record<Language, T>>;

export interface TextBlock {
  _key: string;
  children?: { _key: string; text: string; marks?: string[] }[];
  markDefs?: { _key: string; href: string }[];
}

/** A card as marketing writes it. Editors may leave anything out. */
export interface MediaCardContent {
  _id: string;
  header?: ByLanguage<string>;
  description?: ByLanguage<string>;
  hasTerms?: boolean;
  termsButton?: { actionText?: ByLanguage<string> };
  termsText?: ByLanguage<TextBlock[]>;
  callToAction?: { actionText?: ByLanguage<string>; actionUrl?: ByLanguage<string> };
  imageUrl?: string;
  imageDescription?: string;
}

/** A reference to a card that has been withdrawn reads as null. */
export type MediaCardGroups = { Cards?: (MediaCardContent | null)[] | null }[];

/**
 * Keeps the stored fields and adds two: the picture in the asked language, and the description of
 * the English picture, so that a card can be recognised by the same word in both languages.
 */
const groupQuery = (id: string, language: Language) => `*[_type == "marketingCardGroup" && _id=="${id}"] {
    ...,
    Cards[]-> {
      ...,
      "imageUrl": image.${language}.app.asset-> url,
      "imageDescription": image.en.imageDescription
    }
  }`;

export const getMediaCardGroupPreSignUpQuery = (language: Language) =>
  groupQuery('kelmsFinancialMediaCardsPreSignUp', language);

export const getMediaCardGroupPostSignUpQuery = (language: Language) =>
  groupQuery('kelmsFinancialMediaCards', language);

/** Asks the content system's cached address, in today's version of its API. */
export function fetchSanityClient(environment: string) {
  // Every environment but 'PRODUCTION' reads the staging cards.
  const dataset = environment === 'PRODUCTION' ? 'prod_vq_ca' : 'staging_vq_ca';
  const base = getSanityBaseUrl(true, String(settings.config.sanityProjectId ?? ''));
  // Only a `v1` at the very end of the base is replaced by the date.
  const address = `${base.replace(/v1$/, `v${format(now(), 'yyyy-MM-dd')}`)}/data/query/${dataset}`;
  return {
    // The query contains `&&`, which would end the parameter if it were not encoded.
    fetch: async <Result>(query: string) =>
      (await requestJson<{ result: Result }>(`${address}?query=${encodeURIComponent(query)}`)).result,
  };
}
