import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { FsParamList, FsRoute, NavigationTarget } from './routes';

export type FsNavigation = NativeStackNavigationProp<FsParamList>;

/** In a sheet, this is the navigation of the screen under it. */
export function useFsNavigation() {
  return useNavigation<FsNavigation>();
}

const NO_PARAMS = {};

/** The parameters of the caller's screen; an empty record when it was opened without any. */
export function useFsParams<Route extends FsRoute>(_route: Route) {
  return (useRoute().params ?? NO_PARAMS) as NonNullable<FsParamList[Route]>;
}

type Dispatcher = Pick<FsNavigation, 'dispatch'>;

export const navigateTo = (navigation: Dispatcher, { route, params }: NavigationTarget) =>
  navigation.dispatch(CommonActions.navigate(route, params));

export const replaceWith = (navigation: Dispatcher, { route, params }: NavigationTarget) =>
  navigation.dispatch(StackActions.replace(route, params));
