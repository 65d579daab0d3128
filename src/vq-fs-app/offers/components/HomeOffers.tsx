import { useEffect } from 'react';
import { useCreditAccount } from '@/vq-fs-app/accounts/accountSelectors';
import { MediaCardHomePageV2 } from '../edited/MediaCardHomePageV2';
import { useFetchSanityMediaCards } from '../edited/useFetchSanityMediaCards';
import { useFlicklaneOffer, useTransoraOffer, useWelcomeOffer } from '../offerHooks';
import { MediaCardHomePage } from './MediaCardHomePage';

function BuiltInOffers({ isPreSignUp }: { isPreSignUp: boolean }) {
  const welcome = useWelcomeOffer(isPreSignUp);
  const flicklane = useFlicklaneOffer(isPreSignUp);
  const transora = useTransoraOffer(isPreSignUp);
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
  const isPreSignUp = useCreditAccount() === undefined;
  const { sanityMediaCardsFlagEnabled, sanityMediaCards, fetchSanityMediaCards } = useFetchSanityMediaCards();
  useEffect(() => {
    if (sanityMediaCardsFlagEnabled) fetchSanityMediaCards(isPreSignUp);
  }, [sanityMediaCardsFlagEnabled, isPreSignUp, fetchSanityMediaCards]);

  if (sanityMediaCardsFlagEnabled === false) return <BuiltInOffers isPreSignUp={isPreSignUp} />;
  return sanityMediaCards.map((card) => <MediaCardHomePageV2 key={card._id} cardContent={card} />);
}
