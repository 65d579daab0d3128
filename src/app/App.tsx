import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import WebLocalStorage from '@/core/storage/webLocalStorage';

export function App() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    WebLocalStorage.sync().then(() => setReady(true));
  }, []);
  return <View>{ready && <Text>Kelm Dallowby</Text>}</View>;
}
