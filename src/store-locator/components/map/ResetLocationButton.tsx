/*
 * Draws the round button that resets the location, and the modal for a guest who has denied the
 * permission. A press takes one of two ways. With the permission settled, it starts a turn of the
 * icon, and the end of that turn calls the parent. While the permission is still to be asked for
 * or is being checked, the parent is called at once and no turn is shown.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import Styles from '@/ui/legacy-styles/styles';
import { Pressable } from '@/universal-components';
import { GeolocationDeniedModal } from '../GeolocationDeniedModal';
import { InitialAnimation, LoadingAnimation, TransitionAnimation } from './resetLocationAnimations';

const Button = Pressable.withConfig({
  size: '12',
  rounded: 'full',
  alignItems: 'center',
  justifyContent: 'center',
  bg: Styles.color.white,
  shadow: '3',
});

export function ResetLocationButton({
  onButtonPress,
  loading,
}: {
  onButtonPress: () => void;
  loading: boolean;
}) {
  const { formatMessage } = useIntl();
  const {
    isPermissionChecking,
    isPermissionDenied,
    isPermissionPrompt,
    loadingUserCoordinates,
    setPermissionChecking,
  } = useGeolocation();
  const [state, setState] = useState<'idle' | 'transitioning'>('idle');
  // Closes the modal although the permission stays denied. The next press clears it, so a guest
  // who is still denied sees the modal again.
  const [isDismissed, setIsDismissed] = useState(false);

  const press = () => {
    setIsDismissed(false);
    if (!isPermissionPrompt && !isPermissionChecking) return setState('transitioning');
    // The phone's question would hold up a turn, which would then ask for the position a second time.
    onButtonPress();
    setPermissionChecking();
  };
  // Called by the end of the turn. A second press during the turn sets the state it already has,
  // so one turn gives one call.
  const finish = () => {
    onButtonPress();
    setState('idle');
  };

  // Either kind of loading shows the pulse, but only `loading` disables the button.
  const icon = loading || loadingUserCoordinates ? <LoadingAnimation /> : <InitialAnimation />;
  return (
    <>
      <Button
        accessibilityRole="button"
        accessibilityLabel={formatMessage({ id: 'resetLocationButtonAria' })}
        isDisabled={loading}
        onPress={press}
        testID="reset-location-button"
      >
        {/* The turn goes first: cut short by a reading, it would end, and reset the location, only after that. */}
        {state === 'transitioning' ? <TransitionAnimation onComplete={finish} /> : icon}
      </Button>
      <GeolocationDeniedModal
        isOpen={isPermissionDenied && !isDismissed}
        dismissModal={() => setIsDismissed(true)}
      />
    </>
  );
}
