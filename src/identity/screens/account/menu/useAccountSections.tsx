/*
 * Composes the account menu as data: up to three named groups of rows, which Account then draws in
 * boxes. Sign-in state decides whether the personal group exists, while flags, constants and the
 * environment decide on single rows. The local helper row gives each entry its icon, translated
 * label, arrow and analytics event, and legalPage builds on it for pages whose address comes from
 * the translations. Since everything is computed during render, a change of flag or sign-in state
 * shows up at the next render.
 */
import type { ComponentType } from 'react';
import { isProduction } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultMyAccountSections as shown } from '@/core/flags/flagVariations';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { outsidePath } from '@/core/navigation/destination';
import { ROUTES, routes } from '@/core/navigation/routes';
import { Icons } from '@/vq-design-system/src';
import { useAuthContext } from '../../../authContext';
import { useLanguageSheet } from '../../sign-up-home/useLanguageSheet';
import { ACCOUNT_LINKS_DISPLAY_LANGUAGE_SELECTOR, STATIC_PAGE_EVENT_NAME } from './accountConstants';
import {
  type AccountListItem,
  conditionalListItem,
  createRenderListMiddleSlotText,
  listArrowIcon,
} from './accountList';

/** The rows of the account page, in the groups in which they stand. */
export function useAccountSections() {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const { isAuthenticated } = useAuthContext();
  const isLanguageFixed = useFlag(LaunchDarklyFlag.DISABLE_LOCALIZATION);
  // Needs both the flag and a build that isn't production. The hook stands on the left of && so
  // that it runs on every render; behind the environment test it could be skipped, against the
  // rules of hooks.
  const isTester = useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS) && !isProduction;
  const hasWeather = useFlag(LaunchDarklyFlag.ENABLE_WEATHER);
  const openLanguageSheet = useLanguageSheet();
  const label = createRenderListMiddleSlotText(getLocalizedStringById, getLocalizedStringByIdWithValues);

  // The message id does several jobs: 'recentOrders' is the row's key, its label, the element name
  // in analytics and, as 'account-recentOrders', its test id. The action is spread last, so it can
  // replace any default, as legalPage does with the event name.
  const row = (id: MessageId, Icon: ComponentType, action: Partial<AccountListItem>): AccountListItem => ({
    id,
    testID: `account-${id}`,
    leftSlot: <Icon />,
    middleSlot: label({ id }),
    rightSlot: listArrowIcon,
    eventName: 'element_clicked',
    eventAttributes: { element: 'list_item', element_name: id, path: ROUTES.ACCOUNT.ROOT },
    ...action,
  });
  // The target is itself a translated string: for 'privacyPolicy' it is looked up under
  // 'routes.privacyPolicy', so each language can have its own page. A new id therefore needs both
  // a label and a route entry. The event attributes of row stay as they are.
  const legalPage = (
    id: 'privacyPolicy' | 'termsOfService' | 'kelmsRewardsTermsAndConditions',
    Icon: ComponentType,
  ) =>
    row(id, Icon, {
      navigationRoute: outsidePath(getLocalizedStringById(`routes.${id}`)),
      eventName: STATIC_PAGE_EVENT_NAME,
    });

  // Built even when nobody is signed in, and used only below if somebody is.
  const own = [
    ...conditionalListItem(
      row('accountDetails', Icons.Account, { navigationRoute: ROUTES.ACCOUNT.INFO }),
      shown.accountInfo,
    ),
    ...conditionalListItem(
      row('paymentMethods', Icons.PaymentMethods, { navigationRoute: ROUTES.ACCOUNT.PAYMENT.ROOT }),
      shown.paymentMethods,
    ),
    ...conditionalListItem(
      row('recentOrders', Icons.Order, { navigationRoute: routes.orders }),
      shown.recentOrders,
    ),
    row('communicationPreferences', Icons.Notification, { navigationRoute: ROUTES.COMM_PREFS }),
  ];
  // Spreading false adds nothing, so a signed-out guest gets no 'own' key at all rather than an
  // empty group, which would be drawn as an empty box. The order of the keys is the order on the
  // page.
  return {
    ...(isAuthenticated && { own }),
    app: [
      ...conditionalListItem(
        row('languageRegion', Icons.Language, { onPress: openLanguageSheet }),
        ACCOUNT_LINKS_DISPLAY_LANGUAGE_SELECTOR && !isLanguageFixed,
      ),
      ...conditionalListItem(
        row('weatherSettings', Icons.Snowflake, { navigationRoute: ROUTES.ACCOUNT.WEATHER }),
        hasWeather,
      ),
      row('helpAndSupport', Icons.Help, { navigationRoute: ROUTES.SUPPORT.ROOT }),
      ...conditionalListItem(
        row('diagnostics', Icons.Code, { navigationRoute: routes.diagnostics }),
        isTester,
      ),
    ],
    legal: [
      legalPage('privacyPolicy', Icons.Security),
      legalPage('termsOfService', Icons.Legal),
      legalPage('kelmsRewardsTermsAndConditions', Icons.Rewards),
    ],
  };
}
