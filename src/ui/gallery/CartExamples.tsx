/*
 * Shows the pieces that depend on the cart, the store and the guest, without a server or a real
 * session. Guest and NewGuest put fixed values into the contexts that these pieces read, and each
 * example wraps its pieces in the one it needs. The values hold just a few fields and are cast to
 * the full types, so a piece that starts to read another field gets undefined here, and the type
 * checker won't tell.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { OrderContext, type OrderContextValue } from '@/cart/orderContext';
import { LaunchDarklyFlag, LDContext, type LDContextValue } from '@/core/flags/flagContext';
import { AuthContext, type AuthContextValue } from '@/identity/authContext';
import { VerifyEmailCard } from '@/identity/components/VerifyEmailCard';
import { ServiceModeContext, type ServiceModeContextValue } from '@/restaurants/serviceModeContext';
import { StoreContext, type StoreContextValue } from '@/restaurants/storeContext';
import { Example } from '@/vq-design-system/gallery/Example';
import { FullMediaCard } from '../cards/FullMediaCard';
import { IconWithBadge } from '../cards/IconWithBadge';
import { JoinNowCard } from '../cards/JoinNowCard';
import { CartButton } from '../header/CartButton';
import { OrderReviewButton } from '../menu-footer/OrderReviewButton';
import { StoreInfoBanner } from '../menu-footer/StoreInfoBanner';
import { Frame } from './Frame';

/**
 * The two addresses name their fields differently: addressLine1 and state for the delivery,
 * address1 and stateProvince for the store. Guest passes both each time and lets isDelivery tell
 * the cases apart.
 */
const deliveryAddress = { addressLine1: '1200 Rue Sherbrooke Ouest', city: 'Montréal', state: 'QC' };
const physicalAddress = {
  address1: '12 King Street West',
  city: 'Toronto',
  stateProvince: 'ON',
  postalCode: 'M5H 1A1',
};

/** A guest with so many items in the cart. */
const Guest = ({
  count,
  isDelivery = false,
  children,
}: PropsWithChildren<{ count: number; isDelivery?: boolean }>) => (
  <StoreContext value={{ noStoreSelected: false, store: { physicalAddress } } as StoreContextValue}>
    <ServiceModeContext value={{ isDelivery } as ServiceModeContextValue}>
      <OrderContext value={{ numCartPreviewEntries: count, deliveryAddress } as OrderContextValue}>
        {children}
      </OrderContext>
    </ServiceModeContext>
  </StoreContext>
);

/**
 * An empty link completes without a result, so no request leaves the gallery. The client is made
 * once for the module, because a new one at each draw would start with an empty cache.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
/**
 * The flag's key comes from LaunchDarklyFlag, so it follows a change of name there.
 */
const flags = { [LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP]: true };
/**
 * The address is present but not yet verified, which is the state that a card asking for
 * verification is about.
 */
const user = { details: { email: 'ann@example.com', emailVerified: false } };

/** A guest who has just signed up. */
const NewGuest = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>
    <LDContext value={{ flags, flagOverrides: {} } as unknown as LDContextValue}>
      <AuthContext value={{ user } as AuthContextValue}>{children}</AuthContext>
    </LDContext>
  </ApolloProvider>
);

/**
 * The counts 0, 3, 12 and 120 cover an empty cart and numbers of one, two and three digits, where
 * a badge has to grow. The footer appears once for a delivery with three items and once for an
 * empty cart without delivery. JoinNowCard stands outside NewGuest and so gets no user from it.
 * The picture of the last card is loaded from a server on the same machine, which must be running
 * for it to show.
 */
export const CartExamples = () => (
  <Frame>
    <Example title="The cart button with 0, 3, 12 and 120 items" isRow>
      {[0, 3, 12, 120].map((count) => (
        <Guest key={count} count={count}>
          <CartButton buttonProps={{ mx: '2' }} />
        </Guest>
      ))}
    </Example>
    <Example title="Icons with a badge" isRow>
      <IconWithBadge pictorialIcon="Offers" badgeText="4" badgePositionLeft={1} badgePositionBottom={1} />
      <IconWithBadge icon="Cart" badgeText="2" badgePositionLeft={10} badgePositionBottom={0} />
    </Example>
    <Example title="The menu's footer">
      <Guest count={3} isDelivery>
        <StoreInfoBanner />
        <OrderReviewButton />
      </Guest>
      <Guest count={0}>
        <StoreInfoBanner />
        <OrderReviewButton />
      </Guest>
    </Example>
    <Example title="Cards">
      <JoinNowCard />
      <NewGuest>
        <VerifyEmailCard />
      </NewGuest>
      <FullMediaCard
        image={{
          source: { uri: 'http://localhost:3003/images/kelmlocal/kelm/sceneMorning-1200x800.jpg?w=375' },
        }}
        heading="Gift cards"
        body="Say thanks with a coffee. They can use it the same day."
        buttonText="Send a gift card"
        onButtonPress={() => undefined}
      />
    </Example>
  </Frame>
);
