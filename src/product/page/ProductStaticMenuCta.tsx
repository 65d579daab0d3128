/*
 * Ends the static menu page with one of two things: a button that checks availability, or a
 * message that the item is unavailable. Availability comes from connector hours or from the
 * product's day parts, and the button's handler can ask for the cart line of the product as
 * chosen.
 */
import { useIntl } from 'react-intl';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { useIsMenuDataAvailableByDayPart } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import ActionButton from '@/ui/buttons/ActionButton';
import { ItemUnavailableMessage } from '../components/ItemUnavailableMessage';
import { useProductLines } from '../hooks/adding/useProductLines';
import { useCheckAvailability } from '../hooks/useCheckAvailability';
import { useProductAvailability } from '../hooks/useProductAvailability';
import { useProductWizardContext } from '../productWizardContext';
import { ProductCtaWrapper } from './ProductCtaWrapper';

export const PRODUCT_CTA_LABEL_ID = 'checkAvailability';

/** The foot of the page for a guest who has no store to order from yet. */
export function ProductStaticMenuCta({ showStaticPickers }: { showStaticPickers: boolean }) {
  const { formatMessage } = useIntl();
  const { menuObject } = useProductWizardContext();
  const hasConnectorHours = useHasConnectorHours();
  const { getAvailableItems } = useIsMenuDataAvailableByDayPart();
  const { isItemAvailableForDaypart, ...dayParts } = useProductAvailability();
  const isDesktop = useIsDesktopBp();
  const buildLines = useProductLines();
  // The line is passed as a function, so rendering the button does not build it here.
  const checkAvailability = useCheckAvailability(menuObject, () => buildLines().mainEntry);

  // Both hooks run either way; the switch just picks whose answer counts.
  const isAvailable = hasConnectorHours
    ? getAvailableItems({ menuData: menuObject })
    : isItemAvailableForDaypart;
  // The remaining day part fields go to the message unchanged. Margins and borders are asked for
  // on desktop without static pickers.
  const element = isAvailable ? (
    <ActionButton fullWidth onPress={checkAvailability}>
      {formatMessage({ id: PRODUCT_CTA_LABEL_ID })}
    </ActionButton>
  ) : (
    <ItemUnavailableMessage {...dayParts} marginAndBorders={isDesktop && !showStaticPickers} />
  );
  return <ProductCtaWrapper elements={[{ element }]} />;
}
