/*
 * Decides whether a surprise can be shown, and connects the view to the store, the cart and the
 * navigation. `Surprise` collects the editors' texts, the offers left by `keepHeldOffers` and the
 * loading flags, then passes a row of guards before it draws the modal. The choice is kept here as
 * an id, and adding goes through the `addIncentiveToCart` that the wrapper supplies.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { MenuItemUnavailable } from '@/menu/components/MenuItemUnavailable';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { useLoyaltyContext } from '../../loyaltyContext';
import { useFeatureSurpriseModalContent } from '../../loyaltyUiContent';
import type { LoyaltyOffer } from '../../model/incentives';
import { keepHeldOffers } from '../../model/incentives';
import {
  type AddIncentiveProps,
  RedemptionMethod,
  withAddIncentiveToCart,
} from '../../redemption/withAddIncentiveToCart';
import { useLoyaltyUser } from '../../useLoyaltyUser';
import { LoyaltyLoader } from '../LoyaltyLoader';
import { ModalSurpriseView } from './ModalSurpriseView';

/**
 * Flattens the nullable answer, so that the view gets a value for each field: a missing text or
 * image becomes an empty string, missing terms an empty list.
 */
function useModalContent() {
  const { buildImageUrl } = useUIContext();
  const { data, loading } = useFeatureSurpriseModalContent();
  const content = data?.surpriseAndDelightModalContent;
  const background = content?.backgroundImage?.locale;
  const modalContent = {
    bgImage: background ? buildImageUrl(background) : '',
    title: content?.title?.locale ?? '',
    description: content?.description?.locale ?? '',
    prompt: content?.prompt?.locale ?? '',
    buttonText: content?.buttonText?.locale ?? '',
    noThanksText: content?.noThanksText?.locale ?? '',
    termsText: content?.termsText?.localeRaw ?? [],
  };
  return { modalContent, loading };
}

function useEligibleOffers() {
  const documents = useAppSelector(selectors.loyalty.selectCmsSurpriseOffers);
  const userOffers = useAppSelector(selectors.loyalty.selectUserOffers);
  return keepHeldOffers(documents, userOffers);
}

/** `children` stand in the cart when there is no surprise. */
function Surprise({ addIncentiveToCart, children = null }: PropsWithChildren<AddIncentiveProps>) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const isOnCart = useRoute().name.startsWith(routes.cart);
  const isFocused = useIsFocused();
  const { loyaltySurpriseOffersEnabled } = useLoyaltyContext();
  const { loading: isUserLoading } = useLoyaltyUser();
  const { modalContent, loading } = useModalContent();
  const { cartEntries } = useOrderContext();
  const areOffersLoading = useAppSelector(selectors.loyalty.selectOffersLoading);
  const isAvailable = useAppSelector(selectors.loyalty.selectSurpriseAvailable);
  const offers = useEligibleOffers();
  // An id outlives a rebuilt list. The offer is looked up in the current `offers` on each render,
  // and the first one stands in while nothing is chosen or the chosen one has gone.
  const [chosenId, setChosenId] = useState<string>();

  // Must come before the check for an empty list: offers still on their way would otherwise pass
  // for none and bring up the notice that the item is unavailable.
  if (isUserLoading || loading || areOffersLoading) return isOnCart ? null : <LoyaltyLoader />;
  // Without focus the modal gives way to `children`, so it doesn't lie over the screen that the
  // guest has moved on to.
  if (!loyaltySurpriseOffersEnabled || !isFocused) return children;
  if (offers.length === 0 || cartEntries.length === 0 || !isAvailable) {
    return isOnCart ? children : <MenuItemUnavailable isOffer />;
  }

  // Runs when the offer has landed or the guest declines, not on the press of the add button. An
  // offer that never reaches the cart thus leaves the surprise available.
  const close = () => dispatch(actions.loyalty.resetSurpriseAvailability());
  return (
    <ModalSurpriseView
      offers={offers}
      selectedOffer={offers.find(({ _id }) => _id === chosenId) ?? offers[0]}
      modalContent={modalContent}
      handleSelectOffer={({ _id }) => setChosenId(_id)}
      handleAddSurprise={(incentive: LoyaltyOffer) =>
        addIncentiveToCart({ incentive, method: RedemptionMethod.MOBILE, onAdded: close })
      }
      handleDismiss={() => {
        close();
        // Over the cart the guest stays where they are. On the surprise's own screen just the
        // notice would be left, so they are led away.
        if (!isOnCart) navigate(routes.base);
      }}
    />
  );
}

/** Offers the guest a surprise: over the cart, or as a screen of its own. */
export const ModalSurprise = withAddIncentiveToCart<PropsWithChildren>(Surprise);
