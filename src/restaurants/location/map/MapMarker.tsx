/*
 * Draws one marker on the map, drops it in from above when it mounts, and swaps its icon for a
 * large pin while it is selected. The selection itself lives with the parent, which passes down
 * the selected key and its setter, so a press here reports upwards and comes back as a prop. Until
 * the spring has finished, the drawing sits inside an animated view; afterwards it is rendered
 * bare.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Animated, View } from 'react-native';
import { isIOS } from '@/core/config/environment';
import type { MessageId } from '@/core/locale/messageId';
import { hasNativeDriver } from '@/kit/device/hasNativeDriver';
import { MapPin } from '@/platform/maps/MapView';
import { ZIndex } from '@/ui/legacy-styles/layout';
import type { Coordinates } from '../../model/distance';
import { StoreActiveMarker } from './markerDrawings';
import { MarkerTypes } from './markers';

const DROP_FROM = -500;
/**
 * The spring waits 1000 ms after it is started, then brings the offset from -500 to 0.
 */
const DROP = { toValue: 0, bounciness: 6, speed: 10, delay: 1000, useNativeDriver: hasNativeDriver };
/** One step of the spacing scale. */
const STEP = 4;

/**
 * Kinds without an entry here are announced with the general store name, unless the marker brings
 * its own label.
 */
const kindNames: Partial<Record<MarkerTypes, MessageId>> = {
  user: 'mapMarkerUser',
  destination: 'deliveryAddress',
  driver: 'mapMarkerDriver',
};

interface MapMarkerProps {
  icon: ReactElement;
  location: Coordinates;
  markerKey: string;
  type?: MarkerTypes;
  label?: string;
  preventMarkerPress?: boolean;
  onMarkerPress?: () => void;
  panTo: (location: Coordinates) => void;
  /** The key of the selected marker. */
  selectedMarkerIndex: string | null;
  setSelectedMarkerIndex: (key: string) => void;
}

/** The style of a marker that is dropping in, and nothing once it has landed. */
function useDrop() {
  // The initializer function keeps one animated value for the marker's whole life; a new value on
  // a later render would restart the effect.
  const [offset] = useState(() => new Animated.Value(DROP_FROM));
  const [hasLanded, setHasLanded] = useState(false);
  useEffect(() => {
    const drop = Animated.spring(offset, DROP);
    // Stopping on unmount reports `finished` as false, so no state is set on a marker that is
    // gone.
    drop.start(({ finished }) => finished && setHasLanded(true));
    return () => drop.stop();
  }, [offset]);
  // Transparent at first, since on a tall map the marker could be seen waiting above its place.
  const opacity = offset.interpolate({ inputRange: [DROP_FROM, DROP_FROM / 2], outputRange: [0, 1] });
  // At an offset of -375 the marker is half opaque, and at -250 it reaches full opacity.
  return hasLanded ? undefined : { opacity, transform: [{ translateY: offset }] };
}

export function MapMarker({
  icon,
  location,
  markerKey,
  type = MarkerTypes.StoreActive,
  label,
  preventMarkerPress,
  onMarkerPress,
  panTo,
  selectedMarkerIndex,
  setSelectedMarkerIndex,
}: MapMarkerProps) {
  const { formatMessage } = useIntl();
  const dropping = useDrop();
  const isSelected = selectedMarkerIndex === markerKey;
  // These two kinds are drawn as pins with their tip at the bottom edge, so the bottom has to sit
  // on the location; the round drawings are centred on it.
  const isPin = type === MarkerTypes.StoreInActive || type === MarkerTypes.Destination;
  // On iOS the selected pin's margin raises it instead.
  const standsOnTip = isSelected ? !isIOS() : isPin;

  // Selection replaces the given icon with a pin 48 wide. The margin below it is 48 on iOS, where
  // the marker is anchored at its centre, and 12 elsewhere.
  const drawing = isSelected ? (
    <View style={{ marginBottom: (isIOS() ? 12 : 3) * STEP }}>
      <StoreActiveMarker width={12 * STEP} />
    </View>
  ) : (
    icon
  );

  const press = () => {
    // The caller's handler runs first, then the map pans, and the selection changes last.
    onMarkerPress?.();
    panTo(location);
    setSelectedMarkerIndex(markerKey);
  };

  return (
    <MapPin
      look={`${isSelected ? 'selected' : type} ${dropping ? 'dropping' : 'landed'}`}
      location={location}
      anchor={standsOnTip ? 'bottom' : 'center'}
      zIndex={isSelected ? ZIndex.MAX : 0}
      label={label ?? formatMessage({ id: kindNames[type] ?? 'mapMarkerStore' })}
      onPress={preventMarkerPress ? undefined : press}
      testID={`map-marker-${type}`}
    >
      {dropping ? <Animated.View style={dropping}>{drawing}</Animated.View> : drawing}
    </MapPin>
  );
}
