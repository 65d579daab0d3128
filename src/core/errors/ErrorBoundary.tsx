/*
 * Draws the error page and reports one analytics event when it appears. It catches nothing itself:
 * whoever detects the failure renders it and passes the callback that the reload hook receives.
 * Its texts come from `useIntl`, which throws without a provider above, so the page must stand
 * inside the intl provider.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';
import { useReload } from './useReload';

/** The full-screen error page. All that is left to do there is to reload the app. */
export function ErrorBoundary({ onRequestReload }: { onRequestReload: () => void }) {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  // The caller's callback isn't wired to the button directly; pressing runs what the hook returns.
  const reload = useReload(onRequestReload);
  // An effect event sees the latest `logEvent` without being a dependency, so a new function from
  // the context doesn't log the error again.
  const logAppError = useEffectEvent(() => logEvent(CustomEventNames.APP_ERROR, EventTypes.Other));
  // The empty list ties the report to mounting: re-rendering the page sends nothing more, while
  // mounting it anew does.
  useEffect(() => {
    logAppError();
  }, []);

  return (
    <View style={styles.page} testID="error-boundary">
      <View style={styles.column}>
        <Text accessible={false} style={styles.illustration}>
          ☕
        </Text>
        <Text accessibilityRole="header" style={styles.heading}>
          {formatMessage({ id: 'errorBoundaryTitle' })}
        </Text>
        <Text style={styles.body}>{formatMessage({ id: 'errorBoundaryBody' })}</Text>
        <Pressable
          accessibilityRole="button"
          onPress={reload}
          style={styles.button}
          testID="error-boundary-reload-btn"
        >
          <Text style={styles.buttonLabel}>{formatMessage({ id: 'reload' })}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The page is positioned absolutely with no inset, so it fills its parent, and its faint
 * background lets what lies behind show through.
 */
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  column: { maxWidth: 380, alignItems: 'center', gap: 16 },
  illustration: { fontSize: 72 },
  heading: { fontSize: 24, fontWeight: '700', textAlign: 'center' },
  body: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 32,
    borderRadius: 22,
    backgroundColor: '#8c1414',
  },
  buttonLabel: { color: '#fff', fontSize: 16, fontWeight: '600' },
});
