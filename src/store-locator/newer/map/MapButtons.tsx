/*
 * Puts two controls over the map: a button to search the area in view, and one to return to the
 * guest's position. The first appears only when the map has been moved and is zoomed in enough.
 * The second asks the device for its position and hands the answer to the owner or, when the
 * permission is known to be refused, opens a sheet that points to the device settings.
 */
import { useState } from 'react';
import { fullBrandName } from '@/core/config/environment';
import { useLocalization } from '@/core/locale/localizationContext';
import { logFailure } from '@/core/logging/logFailure';
import type { DevicePosition } from '@/platform/device/position';
import { isZoomedInEnough } from '@/restaurants/location/map/mapDefaults';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Box, Button, Pressable, Text, useTheme, VStack } from '@/vq-design-system/src';
import { goToSettings } from '../../components/GeolocationDeniedModal';
import {
  InitialAnimation,
  LoadingAnimation,
  TransitionAnimation,
} from '../../components/map/resetLocationAnimations';
import { defaultMapZoom } from '../constants';
import { useDevicePermissions } from '../hooks/useDevicePermissions';

const TRANSITION_TINT = '#f25601';

function LocationServicesNotice({ onClose }: { onClose: () => void }) {
  const { getLocalizedStringById: text, getLocalizedStringByIdWithValues } = useLocalization();
  // The sheet closes as well, so that the guest doesn't come back from the settings to an outdated
  // notice.
  const openSettings = () => {
    goToSettings();
    onClose();
  };
  return (
    <VStack flex={1} space="3" alignItems="center" justifyContent="flex-end">
      <Text variant="headingMd" textAlign="center">
        {text('enableLocationServices')}
      </Text>
      <Text variant="bodyMd" textAlign="center">
        {getLocalizedStringByIdWithValues('updateDeviceLocationSettings', { brand: fullBrandName() })}
      </Text>
      <Button variant="primary" rounded="full" onPress={openSettings}>
        {text('deviceSettings')}
      </Button>
      <Button variant="tertiary" _text={{ bold: true }} onPress={onClose}>
        {text('close')}
      </Button>
    </VStack>
  );
}

type OnPosition = (position?: DevicePosition) => void;

export function ResetLocationButton({
  onButtonPress,
  loading = false,
}: {
  /**
   * Called after a request that ends well, with nothing if the device gave no position.
   */
  onButtonPress?: OnPosition;
  loading?: boolean;
}) {
  const { getLocalizedStringById: text } = useLocalization();
  const { permissionStatus, getDeviceData } = useDevicePermissions();
  const { openSheet, closeSheet } = useAppSheet();
  const tint = useTheme().colors.secondary;
  const [state, setState] = useState<'idle' | 'transitioning'>('idle');
  const permission = permissionStatus('LOCATION');

  // The permission is the one known at the last render. A first press may therefore go on to the
  // device and learn of the refusal there; a second press then finds DENIED and opens the notice.
  const press = async () => {
    setState('transitioning');
    if (permission === 'DENIED') {
      return openSheet({
        bodyContent: <LocationServicesNotice onClose={closeSheet} />,
        containerProps: { detents: ['35%'], defaultDetent: 0, closeOnOverlayClick: false },
      });
    }
    // Passing the failure handler as the second argument of then limits it to a failed request, so
    // an error thrown by onButtonPress isn't logged as one about the permission. Where
    // getDeviceData gives no promise, the await simply passes.
    await getDeviceData('GEOLOCATION')?.then(
      (position) => onButtonPress?.(position ?? undefined),
      logFailure('The device could not ask for the location permission', 'warn'),
    );
    setState('idle');
  };

  // The end of the animation also returns the state to idle. The refused branch of press relies on
  // this, since it leaves before its own reset.
  const restingIcon =
    state === 'transitioning' ? (
      <TransitionAnimation tint={TRANSITION_TINT} onComplete={() => setState('idle')} />
    ) : (
      <InitialAnimation tint={tint} />
    );
  return (
    <Pressable
      size="6"
      rounded="full"
      bg="surface_2"
      alignItems="center"
      justifyContent="center"
      accessibilityRole="button"
      accessibilityLabel={text('resetLocationButtonAria')}
      isDisabled={loading}
      onPress={press}
      testID="reset-location-button"
    >
      {loading || permission === 'CHECKING' ? <LoadingAnimation tint={tint} /> : restingIcon}
    </Pressable>
  );
}

interface MapButtonsProps {
  currentViewIsMap?: boolean;
  handleResetLocation?: OnPosition;
  /**
   * Defaults to true, so an owner that doesn't track panning leaves the search button to the zoom
   * alone.
   */
  hasPanned?: boolean;
  onPressSearch?: () => void;
  zoom?: number;
}

export function MapButtons({
  currentViewIsMap = true,
  handleResetLocation,
  hasPanned = true,
  onPressSearch,
  zoom = defaultMapZoom,
}: MapButtonsProps) {
  const { getLocalizedStringById: text } = useLocalization();
  if (!currentViewIsMap) return null;
  return (
    <>
      <Box
        position="absolute"
        bottom="4"
        alignSelf="center"
        display={hasPanned && isZoomedInEnough(zoom) ? 'flex' : 'none'}
        testID="map-buttons"
      >
        <Button
          variant="primary"
          size="small"
          rounded="full"
          onPress={() => onPressSearch?.()}
          testID="search-this-area-button"
        >
          {text('searchThisArea')}
        </Button>
      </Box>
      <Box position="absolute" bottom="4" right="4">
        <ResetLocationButton onButtonPress={handleResetLocation} />
      </Box>
    </>
  );
}
