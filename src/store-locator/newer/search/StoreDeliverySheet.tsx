/*
 * Lets the guest choose between pickup and delivery, and puts the delivery form into the app's
 * shared sheet. A press on delivery opens the sheet through the UI context and flips a boolean;
 * the flip makes an effect hand body and footer to the sheet. Whether the terms or the address
 * entry appear is state kept here, outside the sheet, so a change between the two also has to fill
 * the sheet anew.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import { useUIContext } from '@/core/ui-state/uiContext';
import { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Button, HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { StoreSearchBar } from './StoreSearchBar';

export function StoreDeliveryTerms() {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <VStack space="3" p="4" alignItems="flex-start">
      <Text variant="headingL">{text('deliveryTermsTitle')}</Text>
      <Text variant="bodyMd">{text('deliveryTermsThirdParty')}</Text>
      <Text variant="headingMd">{text('deliveryTermsOver9')}</Text>
      <Text variant="bodyMd">{text('deliveryTermsFee')}</Text>
      <Text variant="bodyMd">{text('deliveryTermsMinimumOrder')}</Text>
      <Text variant="bodyS">{text('deliveryTermsChange')}</Text>
    </VStack>
  );
}

function AddressEntry({ onShowTerms }: { onShowTerms: () => void }) {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <VStack space="4" p="4">
      <Text variant="headingMd">{text('enterAddress')}</Text>
      <StoreSearchBar />
      <Text variant="bodyMd">{text('unitCheckout')}</Text>
      <Pressable accessibilityRole="button" onPress={onShowTerms}>
        <Text variant="bodyS">{text('deliveryTermsAndFeesApply')}</Text>
        <Text variant="linkS">{text('deliveryDetails')}</Text>
      </Pressable>
    </VStack>
  );
}

/** Puts the delivery form into the app's one sheet, open or not, in place of whatever that held. */
export function StoreDeliverySheet({ sheetDeliveryOpen }: { sheetDeliveryOpen: boolean }) {
  const { getLocalizedStringById: text } = useLocalization();
  const { fillSheet, closeSheet } = useAppSheet();
  const [showsTerms, setShowsTerms] = useState(false);

  // As an effect event it reads the current texts, `closeSheet` and `showsTerms` without making
  // them reasons to run again. The arguments are not read; they let the effect below name the two
  // values that call for a new filling.
  const fill = useEffectEvent((..._occasions: boolean[]) => {
    const closeButton = (
      <BaseHeaderButton accessibilityLabel={text('close')} onPress={closeSheet}>
        <Icons.Close />
      </BaseHeaderButton>
    );
    // The elements are built at the moment of this call, with `showsTerms` as it is then. Body and
    // footer have to change together: the terms come with a way back, the address entry with a
    // button that closes the sheet.
    fillSheet({
      bodyContent: (
        <BaseScreen
          title={text('kelmsDelivery')}
          variant="standard"
          noBackButton
          primaryRightSlot={null}
          secondaryRightSlot={closeButton}
        >
          {showsTerms ? <StoreDeliveryTerms /> : <AddressEntry onShowTerms={() => setShowsTerms(true)} />}
        </BaseScreen>
      ),
      footerContent: showsTerms ? (
        <Button variant="secondary" onPress={() => setShowsTerms(false)}>
          {text('deliveryTermsBackButton')}
        </Button>
      ) : (
        <Button variant="primary" onPress={closeSheet}>
          {text('deliverHere')}
        </Button>
      ),
      containerProps: { detents: ['100%'], defaultDetent: -1 },
      resetContentsOnClose: false,
    });
  });
  // Also runs after mounting, so the sheet is filled before the first press. A flip from true to
  // false fills it just as one from false to true does.
  useEffect(() => fill(showsTerms, sheetDeliveryOpen), [showsTerms, sheetDeliveryOpen]);
  return null;
}

/** The switch between pick up, which is what the screen shows, and delivery. */
export function StoreTabs() {
  const { getLocalizedStringById: text } = useLocalization();
  const { setSheetOpen } = useUIContext();
  const [sheetDeliveryOpen, setSheetDeliveryOpen] = useState(false);
  const openDelivery = () => {
    setSheetOpen(true);
    // Flipped, not set to true: after the first press it would already be true, so a second press
    // would change nothing and the effect would not fill the sheet again.
    setSheetDeliveryOpen(!sheetDeliveryOpen);
  };
  return (
    <>
      <HStack>
        <Button flex={1} variant="primary" borderRightRadius={0}>
          {text('pickup')}
        </Button>
        <Button flex={1} variant="secondary" borderLeftRadius={0} onPress={openDelivery}>
          {text('delivery')}
        </Button>
      </HStack>
      <StoreDeliverySheet sheetDeliveryOpen={sheetDeliveryOpen} />
    </>
  );
}
