/*
 * Draws a header button with a close icon that navigates to the home screen.
 */
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { Icons } from '@/vq-design-system/src';
import { BaseHeaderButton } from './BaseHeaderButton';
import type { HeaderButtonProps } from './headerButtonProps';

/** Leaves an order for the home screen. */
export function ExitButton({ buttonProps, iconProps }: HeaderButtonProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // The spreads come after the defaults, so an `onPress` in `buttonProps` replaces the way home,
  // and a `color` in `iconProps` replaces the icon's own.
  return (
    <BaseHeaderButton
      testID={getTestID('exit-button')}
      accessibilityLabel={formatMessage({ id: 'closeOrder' })}
      onPress={() => navigate(ROUTES.HOME)}
      {...buttonProps}
    >
      <Icons.Close color="secondary" {...iconProps} />
    </BaseHeaderButton>
  );
}
