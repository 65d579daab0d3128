/*
 * Makes its children pressable; a press opens the offer sheet and then, if attributes were given,
 * logs the click for analytics and marketing. The activation handler reaches the sheet through
 * `useOfferSheet`.
 */
import type { PropsWithChildren } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { Pressable } from '@/vq-design-system/src';
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import type { ActivateOffer, EventAttributes } from '../../offers-module/useHandleActivateOffer';
import { useOfferSheet } from './useOfferSheet';

interface OfferPressableProps extends PropsWithChildren {
  handleActivateOffer: ActivateOffer;
  offerOrChallenge: OfferModuleEntry;
  isActivated: boolean;
  isCompleted?: boolean;
  /** Without them the press isn't logged. */
  loggerAttributes?: EventAttributes;
}

/** Opens the offer's sheet. */
export function OfferPressable(props: OfferPressableProps) {
  const { handleActivateOffer, offerOrChallenge, isActivated, isCompleted, loggerAttributes, children } =
    props;
  const { logger } = useAppDependencies();
  const { setOfferSheetOpen } = useOfferSheet({ handleActivateOffer });
  // The sheet is handed the entry and both flags as they are at the moment of the press, so a card
  // must pass its current state, including an activation made on it.
  const open = () => {
    setOfferSheetOpen(true, offerOrChallenge, isActivated, isCompleted);
    if (loggerAttributes) logger.event('element_clicked', loggerAttributes, ['analytics', 'marketing']);
  };
  return (
    <Pressable testID="offer-sheet-pressable" accessibilityRole="button" flexGrow={1} onPress={open}>
      {children}
    </Pressable>
  );
}
