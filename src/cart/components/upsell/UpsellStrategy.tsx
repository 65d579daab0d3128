/*
 * Chooses where suggestions come from and renders Upsell with them. The source is 'menu', the name
 * of an engine, or nothing, depending on sign-in, store and flags. Menu and engine each have a
 * component of their own, so that the hooks and queries of a source run only when it was chosen.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { chooseUpsellSource } from '../../model/suggestions/upsell';
import { useMenuFeatureUpsell, useUpsell } from './suggestions';
import { Upsell, type UpsellProps } from './Upsell';

const DEFAULT_CHEF_ITEM_COUNT = 2;

function MenuFeatureUpsell(props: Partial<UpsellProps>) {
  // The caller's props come last and so override what the hook returns under the same name.
  return <Upsell {...useMenuFeatureUpsell()} {...props} />;
}

export function EngineUpsell({
  onAdd,
  ...props
}: Omit<Parameters<typeof useUpsell>[0], 'limit'> & Pick<UpsellProps, 'onAdd'>) {
  // The default replaces only null and undefined; a flag value of 0 is kept.
  const chefLimit = useFlag(LaunchDarklyFlag.CHEF_CART_UPSELL_ITEM_COUNT) ?? DEFAULT_CHEF_ITEM_COUNT;
  // Only the chef engine is given a limit. For the other one it is undefined, and its list isn't
  // shortened.
  const suggestions = useUpsell({ ...props, limit: props.engine === 'chef' ? chefLimit : undefined });
  return <Upsell {...suggestions} isInCart={props.isInCart} onAdd={onAdd} />;
}

/** The suggestions as screens place them, from wherever the build and the flags take them. */
export function UpsellStrategy(props: Partial<UpsellProps>) {
  const { isAuthenticated } = useAuthContext();
  const { store, prices } = useStoreContext();
  const storeNumber = store.number ?? '';
  // The flags are read through hooks, so this has to stay above the early returns.
  const source = chooseUpsellSource({
    isAuthenticated,
    storeNumber,
    isSignUpAfterCart: useFlag(LaunchDarklyFlag.ENABLE_MOVE_SIGNUP_AFTER_CART),
    engine: useFlag(LaunchDarklyFlag.CHEF_RECOMMENDATION_ENGINE_2),
    isChefDeprecated: useFlag(LaunchDarklyFlag.DEPRECATE_CHEF),
  });
  // Without the store's prices everything would cost nothing.
  if (!prices) return null;
  if (source === 'menu') return <MenuFeatureUpsell {...props} />;
  return source ? (
    <EngineUpsell engine={source} isInCart={props.isInCart} onAdd={props.onAdd} storeId={storeNumber} />
  ) : null;
}
