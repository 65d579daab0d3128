/*
 * Activates one offer and reports the outcome. The handler sends the token id through `useOffers`,
 * logs a refusal as a warning and a failure as an error, and on success records the activation
 * before it updates the caller's state. Callers learn only true or false; the error itself goes to
 * the log.
 */
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useAppDependencies } from '@/core/container/appContext';
import { ERRORS, EVENTS, WARNINGS } from '@/core/logging/catalogues/logMessages';
import { navigationRef } from '@/core/navigation/navigationRef';
import { now } from '@/core/time/clock';
import { useOffers } from './useOffers';

export type EventAttributes = Record<string, unknown>;

/** Tells whether the offer is now active. */
export type ActivateOffer = (extraAttributes?: EventAttributes) => Promise<boolean>;

interface OfferToActivate {
  offerName: string;
  tokenId: string;
  sanityId: string;
  setIsActivated: (isActivated: boolean) => void;
  expiresOn?: Date;
}

export function useHandleActivateOffer(offer: OfferToActivate) {
  const { offerName, tokenId, sanityId, setIsActivated, expiresOn } = offer;
  const { activateOffer } = useOffers();
  const { logger } = useAppDependencies();
  const { logOfferActivatedEvent } = useMParticleContext();

  const handleActivateOffer: ActivateOffer = async (extraAttributes) => {
    const result = await activateOffer(tokenId);
    const record = { offerName, offerTokenId: tokenId };
    // The result may be an `Error`, which is truthy, so only a comparison with `true` detects
    // success.
    if (result !== true) {
      if (result === false) logger.warn({ message: WARNINGS.OFFER_ACTIVATION_FAILURE, ...record });
      else logger.error({ message: ERRORS.OFFER_ACTIVATION_ERROR, ...record, errorMessage: result });
      return false;
    }

    const click = { element: 'button', path: navigationRef.current?.getCurrentRoute()?.name ?? '' };
    logger.log({ message: EVENTS.OFFER_ACTIVATED, ...record });
    logger.event('element_clicked', {
      ...click,
      element_name: 'offer_activate',
      offer_name: offerName,
      offer: {
        id: sanityId,
        activatedDatetime: now().toISOString(),
        expiryDatetime: expiresOn?.toISOString() ?? '',
      },
    });
    logOfferActivatedEvent(sanityId, offerName, tokenId);
    // A second click event with its own shape for the offer. `extraAttributes` is spread last, so
    // a caller's `element`, `path` or `offer` replaces the one set here.
    logger.event(
      'element_clicked',
      { ...click, offer: { name: offerName, id: sanityId }, ...extraAttributes },
      ['analytics', 'marketing'],
    );
    // Reached only after a confirmed activation, so the caller's state needs no rollback.
    setIsActivated(true);
    return true;
  };
  return { handleActivateOffer };
}
