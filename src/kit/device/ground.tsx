import { createContext, type PropsWithChildren, use, useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCovering } from '../press';

const CountLayer = createContext<(change: 1 | -1) => void>(() => {});
const IsCovered = createContext(false);

/** Stands around a `Ground` and the sheets beside it, which have no window of their own to keep a screen reader in. */
export function GroundWithSheets({ children }: PropsWithChildren) {
  const [layers, count] = useReducer((sum: number, change: 1 | -1) => sum + change, 0);
  return (
    <CountLayer value={count}>
      <IsCovered value={layers > 0}>{children}</IsCovered>
    </CountLayer>
  );
}

/** What a sheet covers. A phone's screen reader can't wander into it while one is open. */
export function Ground({ children }: PropsWithChildren) {
  const isCovered = use(IsCovered);
  return (
    <View
      style={styles.ground}
      // Else the phone would take the screens out of this view and put them back with each change.
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

/** Counts what lies over the ground. */
export function useCoverGround(isOpen: boolean) {
  useCovering(isOpen);
  const count = use(CountLayer);
  useEffect(() => {
    if (!isOpen) return undefined;
    count(1);
    return () => count(-1);
  }, [isOpen, count]);
}

const styles = StyleSheet.create({ ground: { flex: 1 } });
