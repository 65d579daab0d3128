import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { originOf } from '@/platform/web-view/origins';
import { WebView } from '@/platform/web-view/WebView';
import { Box, Spinner } from '@/vq-design-system/src';
import { FailedState } from '../../components/content/FailedState';
import { getTestID } from '../../components/getTestID';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';

export function InAppBrowser() {
  const copy = getCopy();
  const params = useFsParams('inAppBrowser');
  // With `||`, an empty title falls back to the general name too, not just a missing one.
  const title = params.title || copy.Global.Titles.KelmsFinancial;
  // A retry returns from 'failed' to 'loading', which mounts a new web view. A load event that
  // follows an error changes nothing, as `onLoad` moves on from 'loading' only.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const origin = originOf(params.url);

  return (
    <Screen header={<Header title={title} />} scrolls={false} paddingX="0">
      {origin && state !== 'failed' ? (
        <WebView
          source={{ uri: params.url }}
          // Partners' pages lead on to other sites. The app gives none of them anything.
          allowedOrigins={[origin, 'https://*']}
          title={title}
          onLoad={() => setState((held) => (held === 'loading' ? 'loaded' : held))}
          onError={() => setState('failed')}
          style={styles.page}
          testID={getTestID('webview')}
        />
      ) : (
        <FailedState message={copy.supportPages.pageFailed} onRetry={() => setState('loading')} />
      )}
      {origin && state === 'loading' && (
        <Box position="absolute" top="40%" alignSelf="center" pointerEvents="none">
          <Spinner width={64} />
        </Box>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
