/*
 * Shows the app's sheet in a frame the size of a phone, filled in two ways: Openers pass a ready
 * filling to openSheet, while Facts mounts a ModalSheet and marks the sheet as open. Phone
 * supplies the UI state, the cache and a connection that can be switched off. Sheet and
 * OfflineHandler are drawn under the same UIProvider as the buttons, so that all of them work on
 * one state.
 */
import { type PropsWithChildren, useContext, useState } from 'react';
import { NetworkContext } from '@/api/network/networkContext';
import { AppContext } from '@/core/container/appContext';
import { cache } from '@/core/container/cache';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { useUIContext } from '@/core/ui-state/uiContext';
import { OfflineHandler } from '@/scan/offline/OfflineHandler';
import { Box, Button, Text, VStack } from '@/vq-design-system/src';
import type { SheetFilling } from '../sheet/fillSheet';
import { ModalSheet } from '../sheet/ModalSheet';
import { Sheet } from '../sheet/Sheet';
import { useAppSheet } from '../sheet/useAppSheet';
import { Frame } from './Frame';

/**
 * Gives the numbers 1 to 30, which serve as both key and visible text, and enough lines to
 * overfill the lower sheets.
 */
const lines = Array.from({ length: 30 }, (_, index) => index + 1);
const long = lines.map((line) => <Text key={line}>{line}. Free coffee with every tenth order</Text>);

/**
 * The name of a sample is its button's label and its React key, so a new entry here gets a button
 * without further work.
 */
const samples: Record<string, SheetFilling> = {
  'Title and close button': {
    bodyContent: long,
    headerProps: { title: 'Offer details', closeOnX: true },
    containerProps: { detents: ['77%'], closeOnOverlayClick: true, disableDragIndicator: false },
  },
  'Low, with a footer': {
    bodyContent: <Text>Breakfast is served until eleven.</Text>,
    footerContent: <Button variant="primary">Choose another time</Button>,
    containerProps: { detents: ['35%'] },
  },
  'Several heights': { bodyContent: long, containerProps: { detents: ['30%', '70%'] } },
};

function Openers() {
  const { openSheet } = useAppSheet();
  return Object.entries(samples).map(([name, filling]) => (
    <Button key={name} variant="secondary" onPress={() => openSheet(filling)}>
      {name}
    </Button>
  ));
}

const card = { barcode: '6299102233445566', cardId: '6299 1022 3344 5566' };
/**
 * Writes to the same cache object that Phone puts into the services, so whatever reads the card
 * through AppContext finds it there.
 */
const rememberCard = () => cache.set('loyaltyCard', card);

/** Mounted only while the sheet is open, as a link to some facts would do it. */
function Facts() {
  const { sheetOpen, setSheetOpen } = useUIContext();
  const [isWanted, setIsWanted] = useState(false);
  // Setting state while drawing makes React draw this component again at once. When the sheet
  // closes, isWanted follows and ModalSheet is unmounted; the second pass finds isWanted false, so
  // it doesn't loop.
  if (isWanted && !sheetOpen) setIsWanted(false);
  // Both flags belong together in one press. With isWanted alone, the check above would find the
  // sheet closed and take the wish back on the next draw.
  const show = () => {
    setIsWanted(true);
    setSheetOpen(true);
  };
  return (
    <>
      <Button variant="secondary" onPress={show}>
        Nutrition facts
      </Button>
      {isWanted && (
        <ModalSheet title="Nutrition facts">
          <VStack p="4">{long}</VStack>
        </ModalSheet>
      )}
    </>
  );
}

/** A phone whose connection can be switched off. */
function Phone({ children }: PropsWithChildren) {
  const [connected, setConnected] = useState(true);
  // The outer values are spread into the new contexts, so the cache and the connection are
  // replaced and the other fields stay as they were. The type remains 'wifi' even when the
  // connection is lost.
  const network = useContext(NetworkContext);
  const services = useContext(AppContext);
  return (
    <AppContext value={{ ...services, cache }}>
      <NetworkContext value={{ ...network, connection: { connected, connectionType: 'wifi' } }}>
        <UIProvider>
          <Box height={700} mx="-4" overflow="hidden" bg="surface_5">
            <VStack p="4" space="3">
              {children}
              <Button variant="secondary" onPress={rememberCard}>
                Remember a card
              </Button>
              <Button variant="secondary" testID="connection" onPress={() => setConnected(!connected)}>
                {connected ? 'Lose the connection' : 'Find the connection'}
              </Button>
            </VStack>
            <OfflineHandler />
            <Sheet />
          </Box>
        </UIProvider>
      </NetworkContext>
    </AppContext>
  );
}

export const AppSheetExamples = () => (
  <Frame>
    <Phone>
      <Openers />
      <Facts />
    </Phone>
  </Frame>
);
