/*
 * Provides the layout presets of the store details and a link to directions. The link writes the
 * user's position and the store's as 'lat,lng', builds a maps address for the platform from them
 * and hands it to LinkBase as an outside path.
 */
import { useIntl } from 'react-intl';
import { getConfigValue, isIOS } from '@/core/config/environment';
import { outsidePath } from '@/core/navigation/destination';
import type { Coordinates } from '@/restaurants/model/distance';
import LinkBase, { type LinkBaseProps } from '@/ui/links/LinkBase';
import { Box, Header, VStack } from '@/universal-components';

type Point = Coordinates | null | undefined;

/**
 * A latitude of 25.7 and a longitude of -80.2 give '25.7,-80.2'. A missing point gives an empty
 * string, so without the user's position saddr stays in the address but has no value.
 */
const formatPoint = (point: Point) => (point?.lat ? `${point.lat},${point.lng}` : '');

/** The link that opens directions in the phone's maps. */
function nativeMapsHref(start: Point, end?: Point) {
  // The host can be configured; only the scheme depends on the platform, while path and parameters
  // are the same for both.
  const host = getConfigValue({ key: 'mapsHost', defaultValue: 'maps.google.com' });
  return `${isIOS() ? 'maps' : 'https'}://${host}/maps?saddr=${formatPoint(start)}&daddr=${formatPoint(end)}`;
}

const headingLevel = { 'aria-level': 3 };

export const MapHeader = Box.withConfig({ height: { base: 140, md: 170 } });
export const Column = VStack.withConfig({
  width: '90%',
  maxWidth: 485,
  alignSelf: 'center',
  py: '4',
  space: '4',
});
export const SectionHeading = Header.withConfig({
  ...headingLevel,
  variant: 'headerThree',
  mt: '0',
  mb: '2',
});
export const BottomBar = Box.withConfig({
  p: '4',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});

type DirectionsLinkProps = LinkBaseProps & {
  activeCoordinates: Point;
  mapPosition: Coordinates;
};

/**
 * The two positions are taken out, so they don't reach LinkBase. The remaining props come after
 * the defaults and can override them, as StoreInfoModal does with isInline.
 */
export function DirectionsLink({ activeCoordinates, mapPosition, ...props }: DirectionsLinkProps) {
  const { formatMessage } = useIntl();
  return (
    <LinkBase
      to={outsidePath(nativeMapsHref(activeCoordinates, mapPosition))}
      isInline
      isUnderlined
      _text={{ bold: true }}
      {...props}
    >
      {formatMessage({ id: 'directions' })}
    </LinkBase>
  );
}
