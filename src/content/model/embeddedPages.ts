/*
 * Builds the texts that a web view shows or runs, and reads what comes back from it. One function
 * writes the HTML of a video with its caption, another the script that styles the donation form
 * and posts its height, and the last turns such a message into a number.
 */
import { escapeHtml } from '@/core/utils/escapeHtml';

interface VideoPage {
  url?: string | null;
  format?: string | null;
  caption?: string | null;
  source?: { label: string; link: string };
  colors: { text: string; link: string };
}

export function writeVideoPage({ url, format, caption, source, colors }: VideoPage) {
  // Without a url the player is still written, but has no source. An empty format falls back to
  // `video/mp4` just as a missing one does.
  const file = url ? `<source src="${escapeHtml(url)}" type="${escapeHtml(format || 'video/mp4')}">` : '';
  // Only `http:` and `https:` links are written, in upper or lower case. For `javascript:x` the
  // label is dropped along with the link.
  const link =
    source && /^https?:/i.test(source.link)
      ? `<a href="${escapeHtml(source.link)}">${escapeHtml(source.label)}</a>`
      : '';
  return `<meta name="viewport" content="width=device-width, initial-scale=1.0">
    <style>
      figure { width: 90%; max-width: 920px; margin: 1.5rem auto; overflow: hidden }
      video { width: 100%; border-radius: 4px; background: black }
      figcaption { margin-top: 1rem; font: 0.875rem system-ui, sans-serif; color: ${colors.text} }
      a { color: ${colors.link}; margin-right: 0.33rem }
    </style>
    <figure><video controls playsinline>${file}</video><figcaption>${link}${escapeHtml(caption ?? '')}</figcaption></figure>`;
}

/**
 * A script for the donation form. It reports the form's height when the form has loaded, and after each try to send
 * it.
 */
export function writeDonationScript(css: string) {
  const style = `#mongo-form > * { font: 1rem system-ui, sans-serif }
    [data-style="Narrow_Buttons"] .BBFormRadioLabelGivingLevelSelected { background-color: #be5a07 !important; border: none !important }
    ${css}`;
  // The form may appear after the script has started, so it is looked for every 200 ms until it is
  // there. The closing `true` gives the injected script a plain value to end on, as
  // react-native-webview asks.
  return `(() => {
    const postHeight = () => window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight + 100));
    const timer = setInterval(() => {
      if (!document.getElementById('mongo-form')) return;
      postHeight();
      clearInterval(timer);
      document.getElementById('bboxdonation_btnSubmit')?.addEventListener('click', postHeight);
    }, 200);
    const style = document.createElement('style');
    style.textContent = ${JSON.stringify(style.replace(/\r?\n/g, ' ').replaceAll("'", '"').trim())};
    document.head.append(style);
  })();
  true;`;
}

const TALLEST_FORM = 10_000;

/** Undefined if the message isn't a plausible height. */
export function readFormHeight(message: string) {
  // `parseInt` stops at the first character that can't belong to a whole number, so "1534.6" gives
  // 1534. "tall" gives NaN, which fails the comparison.
  const height = Number.parseInt(message, 10);
  return height > 0 && height <= TALLEST_FORM ? height : undefined;
}
