import { StyleSheet, Text, View } from 'react-native';

/** Shown where no provider of texts may stand around it, hence the fixed text. */
export function ErrorScreen() {
  return (
    <View style={styles.page}>
      <Text accessibilityRole="alert" style={styles.text}>
        {'Something went wrong! Please reload the app.'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { fontSize: 20, textAlign: 'center' },
});
