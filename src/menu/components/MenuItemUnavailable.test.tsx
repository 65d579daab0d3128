/*
 * Checks that leaving an unavailable offer clears the selection and ends on the offers list.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { routes } from '@/core/navigation/routes';
import { OffersContext, useOffersContext } from '@/loyalty/offers/offersContext';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { MenuItemUnavailable } from './MenuItemUnavailable';

/**
 * Stands in for the context's function, so the test sees the call without any real offer being
 * cleared.
 */
const clearSelectedOffer = jest.fn();
/**
 * Keeps the surrounding context and overrides just the two members that the button uses. An offer
 * must be selected, or nothing would be cleared.
 */
const Notice = () => (
  <OffersContext value={{ ...useOffersContext(), selectedOffer: { _id: 'latte' }, clearSelectedOffer }}>
    <MenuItemUnavailable isOffer />
  </OffersContext>
);

it('drops an unavailable offer on the way back to the list', async () => {
  await renderInNavigator(
    <UclWrapper>
      <Notice />
    </UclWrapper>,
    [routes.offers],
  );
  await fireEvent.press(screen.getByText('Back to offers'));
  expect(clearSelectedOffer).toHaveBeenCalledWith({ popToast: true });
  expect(getCurrentScreen()).toBe(routes.offers);
});
