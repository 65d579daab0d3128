/*
 * Lists the support screens with their routes and link settings, and declares the parameters that
 * some of these routes take. The screens are imported lazily, and none requires signing in, so a
 * page that needs an account has to ask for it itself, as the orders page does.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

/** The ids come from a link's query, where digits are read as a number. */
interface TopicParams {
  categoryId: string | number;
  subcategoryId?: string | number;
  orderId?: string | number;
}

/**
 * Merges into the navigation module's own interface, so that the parameters are typed by route
 * without that module knowing the support pages.
 */
declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [ROUTES.SUPPORT.CATEGORY]: TopicParams;
    [routes.support]: { refundIneligibilityReason?: string | false };
    [routes.supportOrders]: TopicParams;
    [routes.supportForm]: TopicParams & { refundIneligibilityReason?: string | false };
  }
}

/**
 * The query names that the category, orders and form links share. They have to match the keys of
 * `TopicParams`.
 */
const topic = ['categoryId', 'subcategoryId', 'orderId'];

/**
 * Declared once because two routes show it: the category itself and the report of an issue, whose
 * link carries the order in its path.
 */
const SupportCategory = lazyScreen(() => import('./screens/SupportCategory'), 'SupportCategory');

export const supportScreens: ScreenTable = [
  {
    route: routes.reportOrderIssue,
    screen: SupportCategory,
    needsSignIn: false,
    link: `${routes.reportOrderIssue}/:orderId`,
  },
  {
    route: [ROUTES.SUPPORT.ROOT, ROUTES.ACCOUNT.SUPPORT.ROOT],
    screen: lazyScreen(() => import('./screens/Support'), 'Support'),
    needsSignIn: false,
    link: true,
  },
  {
    route: ROUTES.SUPPORT.CATEGORY,
    screen: SupportCategory,
    needsSignIn: false,
    link: true,
    linkQuery: topic,
  },
  {
    route: ROUTES.SUPPORT.ORDERS,
    screen: lazyScreen(() => import('./screens/SupportOrders'), 'SupportOrders'),
    needsSignIn: false,
    link: true,
    linkQuery: topic,
  },
  {
    route: ROUTES.SUPPORT.FORM,
    screen: lazyScreen(() => import('./screens/form/SupportForm'), 'SupportForm'),
    needsSignIn: false,
    link: true,
    linkQuery: topic,
  },
  {
    route: ROUTES.ACCOUNT.SUPPORT.CHATBOT,
    screen: lazyScreen(() => import('./screens/ChatbotScreen'), 'ChatbotScreen'),
    needsSignIn: false,
    link: true,
  },
];
