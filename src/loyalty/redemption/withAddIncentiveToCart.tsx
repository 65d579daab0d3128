/*
 * Lets a screen redeem an incentive in the mobile order or at the counter, and asks the guest the
 * questions that come up on the way. A request passes a stacking check, then a check for mixed
 * methods, and then one of the two redemption hooks, whose outcome leads to the `onAdded` call, a
 * dialog or nothing further. A single `interruption` state holds the waiting redemption, so a
 * confirmed question goes on with the same incentive, method and callback.
 */
import { type ComponentType, useState } from 'react';
import { useIntl } from 'react-intl';
import { getCanStackOfferCheck } from '@/cart/model/pricing/discountOffers';
import { EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useInRestaurantRedemptionContext } from '@/scan/inRestaurantRedemptionContext';
import type { InRestaurantCartEntry } from '@/scan/model/inRestaurantCart';
import { selectors, useAppSelector } from '@/state/store';
import { RedemptionCodeModal } from '../components/code-modal/RedemptionCodeModal';
import { DialogActionSheet } from '../components/DialogActionSheet';
import { ModalRewardItemUnavailable } from '../components/ModalRewardItemUnavailable';
import { useSwitchCartMethodDialog } from '../components/useSwitchCartMethodDialog';
import type { AppliedOffer } from '../model/appliedIncentives';
import { getFirstStringInLocaleBlockContent } from '../model/blockContent';
import { type Incentive, isLoyaltyOffer, type LoyaltyOffer } from '../model/incentives';
import { parseIncentiveData } from '../model/parseIncentiveData';
import { useLoyaltyUser } from '../useLoyaltyUser';
import {
  type Outcome,
  useCooldownToast,
  useFindReplacedLines,
  useInRestaurantRedemption,
  useMobileRedemption,
} from './redemptionPaths';

/**
 * Maps both ways like a numeric enum: `RedemptionMethod.MOBILE` is 0, and `RedemptionMethod[0]` is
 * 'MOBILE'.
 */
export const RedemptionMethod = { MOBILE: 0, IN_RESTAURANT: 1, 0: 'MOBILE', 1: 'IN_RESTAURANT' } as const;

interface Redemption {
  incentive: Incentive;
  method: 0 | 1;
  /** Called once the incentive is in the cart or on the list. The guest may have to answer a question first. */
  onAdded?: () => void;
}

export interface AddIncentiveProps {
  addIncentiveToCart: (redemption: Redemption) => void;
}

/** The redemption in progress, and what the guest is being shown about it. */
interface Interruption {
  redemption: Redemption;
  kind: 'conflict' | 'refused' | 'unavailable' | 'code';
}

/**
 * Both checks follow the same rule and differ only in how they reach the offer inside an entry.
 */
const stacksInOrder = getCanStackOfferCheck((offer: AppliedOffer) => offer);
const stacksAtCounter = getCanStackOfferCheck(({ details }: InRestaurantCartEntry) => details.offer);

function useRedemption() {
  const [interruption, setInterruption] = useState<Interruption>();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { inRestaurantRedemptionCart, resetInRestaurantRedemption } = useInRestaurantRedemptionContext();
  const { loyaltyUser } = useLoyaltyUser();
  const { logORXEvent } = useMParticleContext();
  const switching = useSwitchCartMethodDialog();
  const mobileRedemption = useMobileRedemption();
  const inRestaurantRedemption = useInRestaurantRedemption();
  const showCooldown = useCooldownToast();

  // With 'nothing' the flow ends without a callback. For a mobile item this means that its page
  // was opened and the guest has yet to add it. 'refused' and 'unavailable' serve directly as the
  // kind of dialog to show.
  function settle(redemption: Redemption, outcome: Outcome) {
    if (outcome === 'added') redemption.onAdded?.();
    else if (outcome !== 'nothing') setInterruption({ redemption, kind: outcome });
  }

  // Also runs when the guest confirms a conflict. It therefore skips the stacking check, which
  // would only raise the same question again.
  function redeem(redemption: Redemption) {
    setInterruption(undefined);
    const isMobile = redemption.method === RedemptionMethod.MOBILE;
    // Wrapped in a function because, when methods would be mixed, it has to wait for the guest to
    // confirm the switch.
    const run = () =>
      settle(redemption, (isMobile ? mobileRedemption : inRestaurantRedemption)(redemption.incentive));
    const mixesMethods = isMobile
      ? switching.shouldShowSwitchToMobileDialog
      : switching.shouldShowSwitchToStoreDialog;
    if (mixesMethods) switching.openSwitchCartMethod({ onConfirm: run });
    else run();
  }

  function addIncentiveToCart(redemption: Redemption) {
    const { incentive } = redemption;
    // The offer has to stack with the order and with the counter's list, whichever method was
    // chosen, so an offer on the list can raise the question for a mobile redemption. Incentives
    // other than loyalty offers skip this check.
    const conflicts =
      isLoyaltyOffer(incentive) &&
      !(stacksInOrder(incentive, appliedOffers) && stacksAtCounter(incentive, inRestaurantRedemptionCart));
    if (conflicts) setInterruption({ redemption, kind: 'conflict' });
    else redeem(redemption);
  }

  /** The counter's list was full, and the guest agrees to start a new one. Without an engine id, the offer shows a code of its own. */
  function onConfirm(redemption: Redemption) {
    const { incentive } = redemption;
    setInterruption(undefined);
    if (isLoyaltyOffer(incentive)) {
      const attributes = {
        sanityId: incentive._id,
        name: getFirstStringInLocaleBlockContent(incentive.name),
      };
      logORXEvent({ name: 'Legacy Offer Added to In Store Order', type: EventTypes.Other, attributes });
    }
    // The old list is emptied only if the incentive can go on a new one. When a code is shown
    // instead, the list stays as it was.
    if (loyaltyUser?.id && incentive.loyaltyEngineId) {
      resetInRestaurantRedemption?.();
      // `inRestaurantRedemption` still sees the full list from this render, even after the reset
      // above. Without `isListEmptied` it would refuse again.
      settle(redemption, inRestaurantRedemption(incentive, { isListEmptied: true }));
    } else {
      setInterruption({ redemption, kind: 'code' });
      showCooldown(incentive);
    }
  }

  // Drops the waiting redemption altogether, so its `onAdded` is not called.
  const dismiss = () => setInterruption(undefined);
  const { SwitchCartMethodDialog } = switching;
  return {
    addIncentiveToCart,
    SwitchCartMethodDialog,
    interruption,
    answers: { redeem, onConfirm, dismiss },
  };
}

/**
 * Only these kinds ask a question. 'code' and 'unavailable' have views of their own, which must be
 * returned before this lookup.
 */
const questions = {
  conflict: { title: 'replaceOfferTitle', body: 'replaceOfferBody', confirm: 'replaceOfferConfirm' },
  refused: { title: 'rewardLimitTitle', body: 'rewardLimitBody', confirm: 'rewardLimitConfirm' },
} as const;

function InterruptionView({
  kind,
  redemption,
  redeem,
  onConfirm,
  dismiss,
}: Interruption & ReturnType<typeof useRedemption>['answers']) {
  const { formatMessage, formatList } = useIntl();
  const findReplacedLines = useFindReplacedLines();
  const { incentive, method } = redemption;
  if (kind === 'code') return <RedemptionCodeModal offer={incentive as LoyaltyOffer} onDismiss={dismiss} />;
  if (kind === 'unavailable') {
    return <ModalRewardItemUnavailable rewardName={parseIncentiveData(incentive).name} onDismiss={dismiss} />;
  }
  const { title, body, confirm } = questions[kind];
  // Only the mobile order has lines to name. The cast holds because a conflict is raised for
  // loyalty offers alone. If no line would leave the cart, the list is empty and the general text
  // is shown.
  const replaced =
    kind === 'conflict' && method === RedemptionMethod.MOBILE
      ? findReplacedLines(incentive as LoyaltyOffer).map(({ name }) => name)
      : [];
  // Confirming a conflict goes on with `redeem`, while confirming a refusal starts a new list
  // through `onConfirm`.
  return (
    <DialogActionSheet
      title={formatMessage({ id: title })}
      body={
        replaced.length > 0
          ? formatMessage({ id: 'replaceOfferBodyItems' }, { items: formatList(replaced) })
          : formatMessage({ id: body })
      }
      confirmButtonLabel={formatMessage({ id: confirm })}
      onConfirm={() => (kind === 'conflict' ? redeem : onConfirm)(redemption)}
      onDismiss={dismiss}
    />
  );
}

function Redeeming<Props>({
  Screen,
  props,
}: {
  Screen: ComponentType<Props & AddIncentiveProps>;
  props: Props;
}) {
  const { addIncentiveToCart, SwitchCartMethodDialog, interruption, answers } = useRedemption();
  // The dialogs are siblings of the screen, so it stays mounted and keeps its state while they
  // open and close.
  return (
    <>
      <Screen {...props} addIncentiveToCart={addIncentiveToCart} />
      <SwitchCartMethodDialog />
      {interruption && <InterruptionView {...interruption} {...answers} />}
    </>
  );
}

/** Gives a screen `addIncentiveToCart`, and draws the dialogs that a redemption may open. */
export const withAddIncentiveToCart =
  <Props extends object = object>(Screen: ComponentType<Props & AddIncentiveProps>) =>
  (props: Props) => <Redeeming Screen={Screen} props={props} />;
