import { Alert } from 'react-native';

/** Asks in the phone's own alert. Dismissing it counts as declining. */
export const confirmInAlert = (title: string, message: string, decline: string, accept: string) =>
  new Promise<boolean>((resolve) =>
    Alert.alert(
      title,
      message,
      [
        { text: decline, style: 'cancel', onPress: () => resolve(false) },
        { text: accept, onPress: () => resolve(true) },
      ],
      { onDismiss: () => resolve(false) },
    ),
  );
