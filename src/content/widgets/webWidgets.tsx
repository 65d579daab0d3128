/*
 * Embeds web content in a page: a video written as local HTML, a streaming player, a whole web
 * page and a donation form. Each widget gives a web view either HTML or an address, together with
 * a translated title. The player and the form also run a script inside their page and send
 * messages back, which change the widget's state.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import type {
  DonationWidgetFragment,
  StreamingVideoWidgetFragment,
  VideoWidgetFragment,
  WebPageWidgetFragment,
} from '@/api/content/generated/staticPages';
import { getServiceAddress } from '@/core/config/settings';
import { openExternalLink } from '@/core/navigation/externalLink';
import { WebView } from '@/platform/web-view/WebView';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import { readFormHeight, writeDonationScript, writeVideoPage } from '../model/embeddedPages';

/**
 * In pixels; caps the player and the form on wide screens.
 */
const WIDEST = 920;

/** A link in the page leads to the phone's browser. */
const openWebLink = (address: string) => /^https?:/i.test(address) && void openExternalLink(address);

export function VideoWidget({ attributionLink, caption, video, format }: VideoWidgetFragment) {
  const { formatMessage } = useIntl();
  // The source label is translated here, because the HTML is plain text that can't reach the app's
  // translations. Without an `attributionLink` no source is passed.
  const html = writeVideoPage({
    url: video?.locale?.asset?.url,
    format,
    caption: caption?.locale,
    source: attributionLink
      ? { label: formatMessage({ id: 'videoSource' }), link: attributionLink }
      : undefined,
    colors: { text: Styles.color.black, link: Styles.color.primary },
  });
  return (
    <Box height="400px">
      <WebView
        source={{ html }}
        title={caption?.locale || formatMessage({ id: 'video' })}
        onRefuse={openWebLink}
      />
    </Box>
  );
}

/**
 * Media events such as "ended" don't bubble, so the listener has to run in the capture phase,
 * which the `true` argument asks for. The closing `true;` gives the injected script a plain final
 * value, as React Native's web view expects.
 */
const REPORT_END = `document.addEventListener('ended', () => window.ReactNativeWebView.postMessage('ended'), true); true;`;

export function StreamingVideoWidget({ videoId, videoAutoplay }: StreamingVideoWidgetFragment) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  // Starts as true only for autoplay and turns false at the end of the video. That changes the
  // address below, so the player loads again without autoplay.
  const [isPlaying, setIsPlaying] = useState(videoAutoplay === true);
  const player = getServiceAddress('videoPlayer');
  // This return must stay below the hooks, which have to run in the same order in each render.
  if (!player || !videoId) return null;
  // Autoplay comes with mute because browsers commonly block autoplay with sound. Encoding keeps
  // the id within its path segment: "a/b" becomes "a%2Fb".
  const uri = `${player}/embed/${encodeURIComponent(videoId)}?playsinline=1${isPlaying ? '&autoplay=1&mute=1' : ''}`;
  // Keeps a 16:9 shape, worked out from the window's width up to the cap: 375 gives about 211px,
  // and 1200 counts as 920 and gives 517.5px.
  return (
    <Box width="full" maxWidth={`${WIDEST}px`} alignSelf="center" p="$4">
      <Box height={`${Math.min(width, WIDEST) / (16 / 9)}px`}>
        <WebView
          source={{ uri }}
          title={formatMessage({ id: 'video' })}
          autoplay={videoAutoplay === true}
          injectedJavaScript={REPORT_END}
          onMessage={(state) => state === 'ended' && setIsPlaying(false)}
          onRefuse={openWebLink}
        />
      </Box>
    </Box>
  );
}

export function WebPageWidget({ url }: WebPageWidgetFragment) {
  const { formatMessage } = useIntl();
  // The embedded page gets the height of the whole window.
  const { height } = useWindowDimensions();
  if (!url?.locale) return null;
  return (
    <Box height={`${height}px`}>
      <WebView
        source={{ uri: url.locale }}
        title={formatMessage({ id: 'embeddedPage' })}
        onRefuse={openWebLink}
      />
    </Box>
  );
}

export function DonationWidget({ id, css }: DonationWidgetFragment) {
  const { formatMessage } = useIntl();
  // A starting height until the form reports its own. The web view doesn't scroll, so the box has
  // to grow to the form's height or its end would be cut off.
  const [height, setHeight] = useState(900);
  const host = getServiceAddress('donations');
  if (!host) return null;
  // A message that holds no height leaves the old one in place through `??`, so other messages
  // from the form do no harm.
  return (
    <Box
      width="90%"
      maxWidth={`${WIDEST}px`}
      height={`${height}px`}
      alignSelf="center"
      my="$8"
      testID="donation-form"
    >
      <WebView
        source={{ uri: `${host}/donation-form.html?id=${encodeURIComponent(id ?? '')}` }}
        title={formatMessage({ id: 'donationForm' })}
        scrollEnabled={false}
        injectedJavaScript={writeDonationScript(css ?? '')}
        onMessage={(message) => setHeight((old) => readFormHeight(message) ?? old)}
      />
    </Box>
  );
}
