/*
 * Makes the campaign's links from translated messages, so that each language can have its own
 * paths, and wraps them as destinations outside the app's own routes.
 */
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';

export function useLocalizedUrls() {
  const { formatMessage } = useIntl();
  return {
    liftTheLidLandingPageUrl: outsidePath(formatMessage({ id: 'routes.liftTheLid' })),
    liftTheLidRulesUrl: outsidePath(formatMessage({ id: 'routes.liftTheLidRules' })),
    liftTheLidSharedRolls: outsidePath(formatMessage({ id: 'routes.liftTheLidSharedRolls' })),
    liftTheLidToWin: outsidePath(formatMessage({ id: 'routes.liftTheLidToWin' })),
  };
}
