/*
 * Turns the answers of two different services into the same kind of marketing card. A provider
 * fetches through its service, filters by language and binds click and view reports to each card.
 * Failures are logged as warnings, and a failed read yields an empty list, so that the screen can
 * do without cards.
 */
import { env } from '@/core/config/environment';
import { settings } from '@/core/config/settings';
import { logFailure } from '@/core/logging/logFailure';
import noop from '@/core/utils/noop';
import type { DecisionService } from '@/platform/services/decisionService';
import type { MarketingService } from '@/platform/services/marketingService';

export interface MarketingAction {
  id: string;
  title: string;
  body: string;
  /** The picture's address. */
  icon: string;
  url?: string;
  theme?: string;
  rank?: number;
  priority: 'high' | 'normal';
  onClick: () => void;
  onView: () => void;
}

export interface ActionsProvider {
  fetchForYouActions: () => void;
  resetForYouActions: () => void;
  /** Never rejects. */
  getForYouActions: (language: string) => Promise<MarketingAction[]>;
}

/** Both services give these as texts. */
function readPlacement({ theme, rank, priority }: Partial<Record<string, string>> = {}) {
  // A missing rank gives NaN and so becomes undefined, which sorting can tell apart from rank 0.
  // The priority ignores capitals, and whatever isn't 'high' counts as normal.
  return {
    theme,
    rank: Number.isNaN(Number(rank)) ? undefined : Number(rank),
    priority: priority?.toLowerCase() === 'high' ? 'high' : 'normal',
  } as const;
}

const warn = logFailure('A marketing service failed', 'warn');

/**
 * Meant for catch: it logs the error and gives the caller an empty list in place of a rejection.
 */
function orNoActions(error: unknown) {
  warn(error);
  return [];
}

function getScopes() {
  const scopes = settings.config.decisionScopes as { prod?: string; other?: string } | undefined;
  const scope = env() === 'prod' ? scopes?.prod : scopes?.other;
  // Without a configured scope the list is empty, not a list that holds undefined.
  return scope ? [scope] : [];
}

/** Cards from the decision service. */
export class MarketingContentsProvider implements ActionsProvider {
  private readonly service: DecisionService;
  /**
   * Read once, when the provider is constructed. Later changes to the settings don't reach an
   * existing provider.
   */
  private readonly scopes = getScopes();

  constructor(service: DecisionService) {
    this.service = service;
  }

  fetchForYouActions = () => void this.service.updatePropositions(this.scopes).catch(warn);

  resetForYouActions = () => this.service.clearCachedPropositions();

  /**
   * English texts have keys without a prefix. Every other language reads the French ones, so the
   * title comes from 'fr_title'.
   */
  getForYouActions = (language: string) => this.read(language === 'en' ? '' : 'fr_').catch(orNoActions);

  private async read(prefix: string) {
    const decisions = await this.service.getPropositions(this.scopes);
    const actions = decisions.flatMap((decision) =>
      decision.items.map(
        (item): MarketingAction => ({
          id: item.id,
          title: item.characteristics[`${prefix}title`] ?? '',
          body: item.characteristics[`${prefix}description`] ?? '',
          icon: item.characteristics[`${prefix}image`] ?? '',
          url: item.characteristics.url,
          ...readPlacement(item.characteristics),
          // Reporting runs in the background, and its failure is logged without disturbing the
          // tap.
          onClick: () => void this.service.tapped(decision, item).catch(warn),
          onView: () => void this.service.displayed(decision, item).catch(warn),
        }),
      ),
    );
    // One of the two texts is enough. An item with neither has no words in this language and is
    // left out.
    return actions.filter(({ title, body }) => title || body);
  }
}

/** The marketing service's content cards. It fetches them by itself when the guest changes. */
export class BrazeMarketingContentsProvider implements ActionsProvider {
  private readonly service: MarketingService;
  private subscription?: { remove: () => void };

  constructor(service: MarketingService) {
    this.service = service;
  }

  /** Some of the cards may have ended since. If this fails, all stay. */
  fetchForYouActions = () => void this.refresh().catch(warn);

  /**
   * Nothing is cached in this class, so there is nothing to clear.
   */
  resetForYouActions = noop;

  getForYouActions = (language: string) => this.read(language).catch(orNoActions);

  /**
   * Holds one listener at a time: a new one replaces the former, which would otherwise go on being
   * called.
   */
  addCardsUpdateListener(callback: () => void) {
    this.removeCardsUpdateListener();
    this.subscription = this.service.addContentCardsListener(callback);
  }

  /**
   * May be called repeatedly or without a listener, since the subscription is forgotten once
   * removed.
   */
  removeCardsUpdateListener() {
    this.subscription?.remove();
    this.subscription = undefined;
  }

  private async refresh() {
    const cards = await this.service.getContentCards();
    // Without cards there is nothing that could have ended, so no request is made.
    if (cards.length > 0) await this.service.requestContentCardsRefresh();
  }

  /**
   * A card without a language is compared with the requested one itself and therefore passes for
   * every language.
   */
  private async read(language: string) {
    const cards = await this.service.getContentCards();
    return cards
      .filter(({ type, extras }) => type === 'Classic' && (extras?.language ?? language) === language)
      .map(
        ({ id, title, cardDescription, image = '', url, extras }): MarketingAction => ({
          id,
          title,
          body: cardDescription,
          icon: image,
          url,
          ...readPlacement(extras),
          onClick: () => this.service.logContentCardClicked(id),
          onView: () => this.service.logContentCardImpression(id),
        }),
      );
  }
}
