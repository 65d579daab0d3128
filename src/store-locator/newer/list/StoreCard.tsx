/*
 * Draws one store as an accordion: a header with its name, opening state and services, and a body
 * with buttons for information and ordering. The store's facts come ready made in the
 * StoreCardRecord; only ordering goes back for more, through useOrderFromCard with the store's id.
 * The information button doesn't open the sheet itself: it raises a flag in StoreCardBody, which
 * StoreInfoSheet turns into a call to the app's sheet and then has lowered again.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Accordion, Box, HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import type { StoreCardRecord } from './useCreateCards';
import { useOrderFromCard } from './useOrderFromCard';

interface CardProps {
  store: StoreCardRecord;
}

/**
 * Callers draw this only when noMobileTime is set. The noMobile flag then picks between a store
 * that never takes mobile orders and one that takes none at present.
 */
function NoMobileNote({ store }: CardProps) {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <HStack space="1" alignItems="center">
      <Icons.Info size="sm" />
      <Text variant="bodyS" flexShrink={1}>
        {text(store.noMobile ? 'noMobile' : 'mobileUnavailable')}
      </Text>
    </HStack>
  );
}

export function StoreCardHeader({ store }: CardProps) {
  const { getLocalizedStringById: text } = useLocalization();
  const Heart = store.favourite ? Icons.FavouriteFilled : Icons.Favourite;
  // A closed store that opens within the hour has a text in openSoon and keeps the ordinary
  // colour. The accent is for closed stores without such a text, for example one that opens in 90
  // minutes.
  const isPlainlyClosed = !store.open && store.openSoon === null;
  return (
    <HStack space="3" p="4" alignItems="center">
      <VStack flex={1}>
        <Text variant="bodyMd" bold>
          {store.name}
        </Text>
        <Text variant="bodyS">
          {`${store.distance ?? ''} • `}
          <Text variant="bodyS" color={isPlainlyClosed ? 'primaryAccent_1' : 'secondary'}>
            {store.openSoon ?? text(store.open ? 'open' : 'closed')}
          </Text>
        </Text>
        <Text variant="bodyS">{store.serviceTypes.join(', ')}</Text>
        {store.noMobileTime && <NoMobileNote store={store} />}
      </VStack>
      <Heart />
    </HStack>
  );
}

/** Shows the store in the app's sheet when the flag rises. `onShown` lets the owner lower it again. */
export function StoreInfoSheet({
  store,
  sheetInfoOpen,
  onShown,
}: CardProps & { sheetInfoOpen: boolean; onShown?: () => void }) {
  const { getLocalizedStringById: text } = useLocalization();
  const { openSheet } = useAppSheet();
  // An effect event reads the latest store, texts and callback without being a dependency, so a
  // new record doesn't open the sheet a second time.
  const show = useEffectEvent(() => {
    openSheet({
      headerProps: { title: text('info'), closeOnX: true },
      bodyContent: <StoreCardHeader store={store} />,
      containerProps: { detents: ['35%'], closeOnOverlayClick: true },
    });
    // The flag has to fall after each showing. The effect runs when the flag changes, so a second
    // press on a flag still raised would do nothing.
    onShown?.();
  });
  useEffect(() => {
    if (sheetInfoOpen) show();
  }, [sheetInfoOpen]);
  return null;
}

const Action = ({ caption, icon, onPress }: { caption: string; icon: ReactNode; onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={caption} alignItems="center" onPress={onPress}>
    <Box
      size={48}
      mb="1"
      rounded="full"
      borderWidth={1}
      borderColor="secondary_4"
      alignItems="center"
      justifyContent="center"
    >
      {icon}
    </Box>
    <Text variant="bodyS">{caption}</Text>
  </Pressable>
);

export function StoreCardBody({ store }: CardProps) {
  const { getLocalizedStringById: text } = useLocalization();
  const [sheetInfoOpen, setSheetInfoOpen] = useState(false);
  const order = useOrderFromCard(store.id);
  return (
    <VStack space="3" pb="4">
      <HStack space="6" justifyContent="center">
        <Action caption={text('info')} icon={<Icons.Info />} onPress={() => setSheetInfoOpen(true)} />
        <Action caption={text('orderMenu')} icon={<Icons.Order />} onPress={order} />
      </HStack>
      {store.noMobileTime && (
        <Box p="3" bg="surface_3">
          <NoMobileNote store={store} />
        </Box>
      )}
      <StoreInfoSheet store={store} sheetInfoOpen={sheetInfoOpen} onShown={() => setSheetInfoOpen(false)} />
    </VStack>
  );
}

export const StoreCard = ({ store }: CardProps) => (
  <Accordion>
    <Accordion.Header>
      <StoreCardHeader store={store} />
    </Accordion.Header>
    <Accordion.Content>
      <StoreCardBody store={store} />
    </Accordion.Content>
  </Accordion>
);
