import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/vq-design-system/src/components/primitives/spinner/Spinner';
import { useCompleteSignOut } from './useCompleteSignOut';

export function SignOut() {
  const signOut = useEffectEvent(useCompleteSignOut());
  useEffect(() => {
    signOut();
  }, []);

  return (
    <View style={styles.page}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
