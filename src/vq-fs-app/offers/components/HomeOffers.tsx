/*
 * Chooses which offers the home screen shows, from the state of the guest's credit card and a
 * flag. Marketing's cards are fetched here and drawn from state. The built-in offers get their
 * props from hooks and sit in a component of their own, so those hooks run only while that branch
 * is shown.
 */
import { useEffect } from 'react';
import { useAccount } from '../../accounts/accountSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { MediaCardHomePageV2 } from '../edited/MediaCardHomePageV2';
import { useFetchSanityMediaCards } from '../edited/useFetchSanityMediaCards';
import { useFlicklaneOffer, useTransoraOffer, useWelcomeOffer } from '../offerHooks';
import { MediaCardHomePage } from './MediaCardHomePage';

function BuiltInOffers({ isPreSignUp }: { isPreSignUp: boolean }) {
  const welcome = useWelcomeOffer(isPreSignUp);
  const flicklane = useFlicklaneOffer(isPreSignUp);
  const transora = useTransoraOffer(isPreSignUp);
  // Taken out of `transora`, which is a new object on each render and would restart the effect
  // each time.
  const { transoraOfferEnabled, load } = transora;
  useEffect(() => {
    if (transoraOfferEnabled) void load();
  }, [transoraOfferEnabled, load]);

  return (
    <>
      {welcome.welcomeOfferEnabled && <MediaCardHomePage {...welcome} />}
      {flicklane.flicklaneOfferEnabled && <MediaCardHomePage {...flicklane} />}
      {transoraOfferEnabled && transora.showOffer && <MediaCardHomePage {...transora} />}
    </>
  );
}

/** Marketing's cards where they are switched on, else the built-in ones. All offers go with the credit card. */
export function HomeOffers() {
  const creditStatus = useAccount(AccountType.credit)?.status;
  // Having no credit account counts as before sign-up too, since `undefined` is not 'OPEN'.
  const isPreSignUp = creditStatus !== 'OPEN';
  const { sanityMediaCardsFlagEnabled, sanityMediaCards, fetchSanityMediaCards } = useFetchSanityMediaCards();
  useEffect(() => {
    if (sanityMediaCardsFlagEnabled) fetchSanityMediaCards(isPreSignUp);
  }, [sanityMediaCardsFlagEnabled, isPreSignUp, fetchSanityMediaCards]);

  // A closed card has no offers, and another one can't be applied for here.
  if (creditStatus === 'CLOSED') return null;
  // Only a plain `false` brings the built-in offers. With any other value the list below is drawn,
  // which is empty until a fetch succeeds.
  if (sanityMediaCardsFlagEnabled === false) return <BuiltInOffers isPreSignUp={isPreSignUp} />;
  return sanityMediaCards.map((card) => <MediaCardHomePageV2 key={card._id} cardContent={card} />);
}
