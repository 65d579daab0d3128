/*
 * Fetches offers and challenges from the gateway, turns them into entries for the screens and
 * holds the result. `updateOffers` reads the product categories, then the offers, and passes the
 * feedback to `handleBackendOffers`, which takes each record through `handleBackendOffer` and its
 * checks and then replaces both lists together. The categories are shared state that
 * `toCheckpoints` searches, so they must be read before the feedback is handled. `activateOffer`
 * leaves the lists as they are, so a new state shows up there only after another update.
 */
import { apiConfig } from '@/api/apiConfig';
import {
  GetAllProductCategoriesDocument,
  type GetAllProductCategoriesQuery,
} from '@/api/content/generated/incentives';
import {
  ActivateLoyaltyOfferDocument,
  GetUserOffersDocument,
  type GetUserOffersQuery,
} from '@/api/gateway/generated/offersModule';
import { createLightClient, getExchanges, type LightClient } from '@/api/lightClient';
import { env, ORXBrand, ORXPlatform } from '@/core/config/environment';
import { now } from '@/core/time/clock';
import { isNil } from '@/core/utils/general';
import { blockContentToPlainText, fillPlaceholders } from '../model/blockContent';
import { type OfferVariable, UIPattern } from '../model/offers/evaluatedOffer';
import { isValidDate, parseEnd, redeemedOnTime } from '../model/offers/offerDates';
import type { OfferDocument } from '../model/offers/offerMapping';
import { RuleType } from '../model/offers/offerRules';
import { type CurrencyFormatter, templateKeyValuePairToObject } from '../model/offers/offerVariables';
import type { OfferCheckpoint, OfferModuleEntry, OffersModule } from './offerModuleEntry';

type Feedback = NonNullable<GetUserOffersQuery['evaluateAllUserOffers']>['offersFeedback'];
export type BackendOffer = NonNullable<NonNullable<Feedback>[number]>;

/**
 * The shape expected in the `offerDetails` JSON. Parsing doesn't verify it, so
 * `validateBackendOffer` checks the required fields, and each level of the picture may be absent.
 */
interface Details extends Omit<OfferDocument, 'localizedImage'> {
  uiPattern?: string;
  localizedImage?: Partial<Record<string, { app?: { asset?: { url?: string } } }>>;
}

export interface OffersSettings {
  getToken: () => Promise<string | null | undefined>;
  language: 'en' | 'fr';
  region: string;
  currencyFormatter: CurrencyFormatter;
  logger?: (message: string) => void;
}

/**
 * Limits only stepper challenges. A list challenge may have more steps.
 */
const MOST_STEPS = 9;

/** With `isJson` the values are escaped, so that a quotation mark in one doesn't break the JSON. */
export function replaceWithOfferVariables(
  text: string,
  variables: readonly OfferVariable[] | null | undefined,
  currencyFormatter: CurrencyFormatter,
  { isJson = false, language = 'en' } = {},
) {
  const values = Object.entries(templateKeyValuePairToObject({ variables, currencyFormatter })).map(
    ([key, value]) => {
      // Dates are written as day and month in the given language, without the year.
      const written =
        value instanceof Date
          ? value.toLocaleDateString(language, { month: 'long', day: 'numeric' })
          : String(value);
      // `12" cups` is first written as `"12\" cups"`, then loses the outer quotation marks. What
      // remains, `12\" cups`, fits inside a JSON string that is already open.
      return [key, isJson ? JSON.stringify(written).slice(1, -1) : written];
    },
  );
  return fillPlaceholders(text, Object.fromEntries(values));
}

/**
 * The gateway client gets the guest's token and the region as a header. The content client gets no
 * token, and its address is built with the region in lower case.
 */
function createClients({ getToken, region }: OffersSettings) {
  const { gateway, sanity } = apiConfig.endpoints.graphql;
  const deployment = { env: env(), brand: ORXBrand.VQ };
  return {
    gateway: createLightClient({
      url: gateway(deployment),
      exchanges: getExchanges(getToken),
      headers: { 'x-ui-region': region },
    }),
    content: createLightClient({ url: sanity({ ...deployment, region: region.toLowerCase() }) }),
  };
}

/** Loads the signed-in guest's offers and challenges through clients of its own, and keeps the last lists. */
export class WlOffersImpl implements OffersModule {
  private offers: OfferModuleEntry[] = [];
  private challenges: OfferModuleEntry[] = [];
  private productCategories: GetAllProductCategoriesQuery['allProductCategories'] = [];
  private readonly settings: OffersSettings;
  private readonly clients: Record<'gateway' | 'content', LightClient>;

  /**
   * The default clients are created only when none are passed, which lets tests supply their own.
   */
  constructor(settings: OffersSettings, clients = createClients(settings)) {
    this.settings = settings;
    this.clients = clients;
  }

  async updateProductCategories() {
    const { data, error } = await this.clients.content.send(GetAllProductCategoriesDocument);
    // After a failed read the previous categories stay in use, and the caller isn't told.
    if (data && !error) this.productCategories = data.allProductCategories;
  }

  /**
   * An arrow property, like the other members of `OffersModule` here, so that it keeps `this` when
   * a caller takes it out of the object.
   */
  updateOffers = async () => {
    await this.updateProductCategories();
    const variables = {
      locale: this.settings.language,
      redeemedOn: redeemedOnTime(),
      platform: ORXPlatform.APP,
    };
    const { data, error } = await this.clients.gateway.send(GetUserOffersDocument, variables);
    // Each early return comes before `handleBackendOffers`, which is why the old lists survive a
    // failure.
    if (error) return error;
    if (!data) return false;
    if (!data.evaluateAllUserOffers) return new Error('The offers were not evaluated');
    // Challenges that name a category can't be shown without it, so one lost answer must not take them away.
    if (this.productCategories.length === 0) await this.updateProductCategories();
    this.handleBackendOffers(data.evaluateAllUserOffers.offersFeedback);
    return true;
  };

  activateOffer = async (tokenId: string) => {
    const { data, error } = await this.clients.gateway.send(ActivateLoyaltyOfferDocument, { tokenId });
    // An error is passed on as the result. Without one only a literal `true` counts, so an answer
    // with no data gives false.
    return error ?? data?.activateLoyaltyOffer === true;
  };

  log(message: string) {
    (this.settings.logger ?? console.log)(`[OrvoApp Offers Module]: ${message}`);
  }

  /**
   * Returns undefined so that a check can log the reason and reject the offer in one `return`.
   */
  logDiscardedOffer(id: string, reason: string): undefined {
    this.log(`Discarding offer with ID: ${id}! Reason: ${reason}`);
  }

  /** Nothing for an offer that can't be shown. Throws when its details are no JSON. */
  validateBackendOffer({ tokenId, offerDetails, offerVariables }: BackendOffer) {
    if (isNil(tokenId)) return this.logDiscardedOffer('unknown', 'no token id!');
    // This case is dropped without a log entry, unlike the others.
    if (isNil(offerDetails)) return undefined;
    const details: Details = JSON.parse(offerDetails);
    const discard = (reason: string) => this.logDiscardedOffer(details._id, reason);

    const required = ['uiPattern', 'name', 'description', 'moreInfo', 'howToRedeem'] as const;
    const missing = required.find((field) => isNil(details[field]));
    if (missing) return discard(`no ${missing}!`);
    const image = details.localizedImage?.[this.settings.language]?.app?.asset?.url;
    // Only standard offers need a picture. Challenges pass without one.
    if (details.uiPattern === UIPattern.STANDARD && isNil(image)) return discard('no image!');
    if (isNil(details.ruleSet)) return discard('no ruleset!');

    // An `endDate` variable takes precedence over the date in the rule set, where the first
    // between-dates rule counts.
    const expiry =
      offerVariables?.find(({ key }) => key === 'endDate')?.value ??
      details.ruleSet.find(({ _type }) => _type === RuleType.BetweenDates)?.endDate;
    if (isNil(expiry)) return discard('no expiry date string!');
    const expiresOn = parseEnd(String(expiry));
    if (!isValidDate(expiresOn)) return discard('no parsable expiry date!');
    // An offer that ends at exactly this moment still passes, as the comparison is strict.
    if (expiresOn < now()) return discard('already expired!');
    return { tokenId, expiresOn, image, pseudoSanityOffer: details };
  }

  /** Nothing when a step's category is unknown, or lacks its name or its picture. */
  private toCheckpoints({ redemptionEligibility }: BackendOffer, hasCategories: boolean) {
    // `handleBackendOffers` catches this, so it costs only the one challenge.
    if (!redemptionEligibility.evaluationFeedback) throw new Error('A challenge came without its steps');
    const checkpoints: OfferCheckpoint[] = [];
    for (const {
      code: id,
      condition: isComplete,
      sanityId,
    } of redemptionEligibility.evaluationFeedback.filter((step) => step !== null)) {
      const category = this.productCategories.find(({ _id }) => _id === sanityId);
      const name = category?.name?.[this.settings.language];
      const url = category?.image?.asset?.url;
      // The order of the branches matters: a stepper takes the first one and never needs a
      // category. In a list, a single step without a name or picture rejects the whole challenge,
      // as leaving out the step would show a wrong count.
      if (!hasCategories) checkpoints.push({ id, isComplete, name: '', iconURL: '' });
      else if (isNil(name) || isNil(url)) return undefined;
      else checkpoints.push({ id, isComplete, name, iconURL: `${url}?h=50&w=50` });
    }
    return checkpoints;
  }

  handleBackendOffer(offer: BackendOffer): OfferModuleEntry | undefined {
    const valid = this.validateBackendOffer(offer);
    if (!valid) return undefined;
    const { tokenId, expiresOn, image, pseudoSanityOffer: details } = valid;
    const { language, currencyFormatter } = this.settings;
    const fill = (text: string, isJson: boolean) =>
      replaceWithOfferVariables(text, offer.offerVariables, currencyFormatter, { isJson, language });
    // Name and description become plain text. Terms and instructions remain block content as JSON
    // text, so their placeholders are filled with escaped values, and a missing translation
    // becomes `[]`, which can still be parsed.
    const texts = {
      name: fill(blockContentToPlainText(details.name?.[language]), false),
      description: fill(blockContentToPlainText(details.description?.[language]), false),
      terms: fill(JSON.stringify(details.moreInfo?.[language] ?? []), true),
      howToRedeem: fill(JSON.stringify(details.howToRedeem?.[language] ?? []), true),
    };
    const data = { sanityId: details._id, tokenId, isActivated: offer.offerState === 'ACTIVE', expiresOn };

    if (details.uiPattern === UIPattern.STANDARD) {
      const { completedChallengeDescription, completedChallengeHeader } = details.lockedOffersPanel ?? {};
      // A standard offer with either of these panel texts appears in neither list, and no reason
      // is logged.
      if (completedChallengeDescription || completedChallengeHeader) return undefined;
      return { ui: { ...texts, image }, data: { ...data, type: 'offer' } };
    }
    const isList = details.uiPattern === UIPattern.LIST;
    // Patterns other than standard, list and stepper are dropped here.
    if (!isList && details.uiPattern !== UIPattern.STEPPER) return undefined;
    const checkpoints = this.toCheckpoints(offer, isList);
    if (!checkpoints || (!isList && checkpoints.length > MOST_STEPS)) return undefined;
    return {
      ui: { ...texts, successDescription: '', successHeader: '' },
      data: { ...data, type: isList ? 'cross-sell' : 'frequency', checkpoints },
    };
  }

  /** A broken offer is logged and left out; the others are shown. */
  handleBackendOffers(offers: Feedback) {
    // An empty array makes `flatMap` leave the record out, which covers null records, rejected
    // offers and thrown errors alike. Feedback that is null as a whole empties both lists.
    const entries = (offers ?? []).flatMap((offer) => {
      try {
        return (offer && this.handleBackendOffer(offer)) ?? [];
      } catch (error) {
        this.logDiscardedOffer('unknown', String(error));
        return [];
      }
    });
    // Both lists are new arrays, so one that a screen received earlier doesn't change under it.
    this.offers = entries.filter(({ data }) => data.type === 'offer');
    this.challenges = entries.filter(({ data }) => data.type !== 'offer');
  }

  /**
   * Gives out the held array itself, not a copy, so callers must not modify it.
   */
  getOffers = () => this.offers;

  getChallenges = () => this.challenges;
}
