/*
 * Renders `useCheckoutLimits` within providers for flags, analytics and dialogs, and presses a
 * text wired to the delivery alert. Then it checks both effects of the press: the dialog with the
 * minimum and the logged event.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { CustomEventNames, EventTypes, MParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, LDContext } from '@/core/flags/flagContext';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { PortalRenderer, theme, UclProvider } from '@/universal-components';
import { useCheckoutLimits } from './useCheckoutLimits';

/**
 * `LimitDialog` is rendered beside the text because the hook hands it out for its caller to place.
 */
function Cart() {
  const { LimitDialog, alertOrderDeliveryMinimum } = useCheckoutLimits({
    // A fixed total in cents, below the flag's minimum of 1000.
    calculateCartTotal: () => 450,
    isCatering: false,
  });
  return (
    <>
      <Text onPress={alertOrderDeliveryMinimum}>Continue</Text>
      <LimitDialog />
    </>
  );
}

it('names the minimum for a delivery, and logs the total that fell short', async () => {
  const logEvent = jest.fn();
  await renderInNavigator(
    <LDContext
      value={
        { flags: { [LaunchDarklyFlag.CHECKOUT_DELIVERY_PRICE_MINIMUM]: 1000 }, flagOverrides: {} } as never
      }
    >
      <MParticleContext value={{ logEvent, logORXEvent: jest.fn() } as never}>
        <UclProvider theme={theme}>
          <UIProvider>
            <Cart />
          </UIProvider>
          <PortalRenderer />
        </UclProvider>
      </MParticleContext>
    </LDContext>,
    [],
  );
  await fireEvent.press(screen.getByText('Continue'));

  // Awaited, since the dialog may appear only after the press has been handled; 1000 cents read as
  // $10.00.
  expect(await screen.findByText(/\$10\.00/)).toBeOnTheScreen();
  expect(logEvent).toHaveBeenCalledWith(
    CustomEventNames.CHECKOUT_DELIVERY_MINIMUM_NOT_REACHED,
    EventTypes.Other,
    { total: 450 },
  );
});
