/*
 * Draws the header's account button, which reports a press in two places and then navigates to the
 * account. One report goes through `useLogElementClick`, the other to `userEvent` with the current
 * route. The caller's props are laid over the defaults.
 */
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { EventNamesUser } from '@/core/marketing/userEventNames';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { Icons } from '@/vq-design-system/src';
import { useLogElementClick } from '../analytics/useLogElementClick';
import { BaseHeaderButton } from './BaseHeaderButton';
import type { HeaderButtonProps } from './headerButtonProps';

/** Opens the guest's account. */
export function ProfileButton({ buttonProps, iconProps }: HeaderButtonProps) {
  const { formatMessage } = useIntl();
  const { userEvent } = useAppDependencies();
  const { navigate, routeName } = useNavigation();
  const logElementClick = useLogElementClick();
  // Both reports come before `navigate`, so `routeName()` is read while the guest is still on the
  // screen with the button.
  const press = () => {
    logElementClick({ element_name: 'account', element: 'icon' });
    userEvent.log(EventNamesUser.BUTTON_CLICK, { route: routeName() });
    navigate(ROUTES.ACCOUNT.ROOT);
  };
  // An `onPress` in `buttonProps` replaces `press`, so neither report is made then.
  return (
    <BaseHeaderButton
      testID={getTestID('profile-button')}
      accessibilityLabel={formatMessage({ id: 'profile' })}
      onPress={press}
      {...buttonProps}
    >
      <Icons.Account color="secondary" testID={getTestID('profile-icon')} {...iconProps} />
    </BaseHeaderButton>
  );
}
