import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { sharedRouteNames } from './routeNames';

export const SPLASH = 'fsSplashScreen';
/** The host's home page. Going there leaves the mini-app. */
export const HOST_HOME = '/home';

/** The segments of the link that opened the mini-app. */
export type LinkSegments = { [Name in 'p1' | 'p2' | 'p3' | 'p4' | 'p5']?: string };

/** Each flow adds its routes here, from its `screenTable.ts`. */
export interface FsParamsByRoute {
  fsSplashScreen: LinkSegments | undefined;
}

export type FsRoute = (typeof sharedRouteNames)[number] | keyof FsParamsByRoute;

export type FsParamList = {
  [Route in FsRoute]: Route extends keyof FsParamsByRoute ? FsParamsByRoute[Route] : object | undefined;
} & { [HOST_HOME]: undefined };

/** A place that is chosen at run time, or handed to a flow that ends there. */
export interface NavigationTarget {
  route: FsRoute | typeof HOST_HOME;
  params?: object;
}

export const defaultNavigationTarget: NavigationTarget = { route: 'home', params: { isRefresh: true } };

/** Its `route` is left open: a screen reads its typed parameters with `useFsParams`. */
type Screen = (props: never) => ReactNode;

/** A flow's screens, each from `lazyScreen`. `root/screens.ts` gathers the tables. */
export type FsScreenTable = {
  [Route in FsRoute]?: Screen | { screen: Screen; options: NativeStackNavigationOptions };
};
