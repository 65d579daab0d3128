/*
 * Puts the gift form behind a feature flag and a sign-in guard: with the flag off it renders
 * nothing and redirects home, otherwise AuthRequired wraps SendGift.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { SendGift } from './SendGift';

/** Sends somebody a treat that the guest's points pay for. */
export function KelmsItForward() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_KELMS_IT_FORWARD);
  // Called before the early return, since React needs the same hooks in the same order on every
  // render. The replace option keeps this page from staying in the history behind home.
  useRedirect(!isOn, () => navigate(ROUTES.HOME, { replace: true }));
  if (!isOn) return null;
  return (
    <BaseScreen variant="standard" title={formatMessage({ id: 'gift' })}>
      <AuthRequired>
        <SendGift />
      </AuthRequired>
    </BaseScreen>
  );
}
