/*
 * Draws the header's location button, which logs a click and then navigates to the store locator.
 * The caller's props are laid over the defaults of both button and icon.
 */
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { EventNamesUser } from '@/core/marketing/userEventNames';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { Icons } from '@/vq-design-system/src';
import { BaseHeaderButton } from './BaseHeaderButton';
import type { HeaderButtonProps } from './headerButtonProps';

/** Opens the store locator. */
export function LocationButton({ buttonProps, iconProps }: HeaderButtonProps) {
  const { formatMessage } = useIntl();
  const { userEvent } = useAppDependencies();
  const { navigate, routeName } = useNavigation();
  // `routeName()` is called at the press and before `navigate`, so that the log names the screen
  // the guest is leaving.
  const press = () => {
    userEvent.log(EventNamesUser.BUTTON_CLICK, { route: routeName() });
    navigate(ROUTES.STORE_LOCATOR.ROOT);
  };
  // An `onPress` in `buttonProps` replaces `press`, and the log entry goes with it.
  return (
    <BaseHeaderButton
      testID={getTestID('location-button')}
      accessibilityLabel={formatMessage({ id: 'findRestaurant' })}
      onPress={press}
      {...buttonProps}
    >
      <Icons.LocationPin color="secondary" testID={getTestID('location-icon')} {...iconProps} />
    </BaseHeaderButton>
  );
}
