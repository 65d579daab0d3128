/*
 * Lets a tester pick a sign-up failure flow from a sheet and opens the failure screen with it. The
 * choices come from one table of labels and flows.
 */
import { VStack } from '@/vq-design-system/src';
import { Button } from '../components/controls/Button';
import { navigateTo, useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';
import { KYCMethodFailure } from '../sign-up/model/signUpConstants';

const flowsByLabel = {
  'KYCMethodFailure.Credit': KYCMethodFailure.Credit,
  'KYCMethodFailure.ZUB (uses default)': KYCMethodFailure.ZUB,
  'KYCMethodFailure.ONFIDO (uses default)': KYCMethodFailure.ONFIDO,
  'KYCMethodFailure.ZUBCredit': KYCMethodFailure.ZUBCredit,
  'KYCMethodFailure.OnfidoStatus': KYCMethodFailure.OnfidoStatus,
};

export function FailureScreenVariantSelection() {
  const navigation = useFsNavigation();
  const { openSheet, closeSheet } = useSheet();

  // The sheet is closed before navigating, so that it does not stay open over the failure screen.
  // The flow is what differs between the choices; the account type is the same for each.
  function show(flow: string) {
    closeSheet();
    navigateTo(navigation, { route: 'KYCFailureScreen', params: { flow, accountType: 'foo' } });
  }

  const bodyContent = (
    <VStack space="3">
      {Object.entries(flowsByLabel).map(([label, flow]) => (
        <Button key={label} onPress={() => show(flow)}>
          {label}
        </Button>
      ))}
    </VStack>
  );
  const sheetProps = { headerProps: { title: 'Select a variant', closeOnX: true } };

  return (
    <Button onPress={() => openSheet({ sheetContent: { bodyContent }, sheetProps })}>Failure Screen</Button>
  );
}
