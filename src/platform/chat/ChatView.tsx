import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '../web-view/WebView';
import type { WebViewHandle } from '../web-view/webViewProps';

type MetaFields = Record<string, string>;

export interface ChatViewHandle {
  setLanguage(language: string): void;
  setMetaFields(fields: MetaFields): void;
}

interface ChatViewProps {
  /** Of the chat service. */
  address: string;
  /** Names the bot. */
  handle: string;
  greeting: string;
  language: string;
  /** What the bot knows of the guest. They are handed to the page, and never stand in its address. */
  metaFields: MetaFields;
  /** For screen readers. */
  title: string;
  endConversationCallback: () => void;
  onError: () => void;
  ref?: Ref<ChatViewHandle>;
}

const CONVERSATION_ENDED = 'conversationEnded';

const scriptFor = (call: keyof ChatViewHandle, value: unknown) =>
  `window.chat && window.chat.${call}(${JSON.stringify(value)}); true;`;

/** A conversation with a bot of the chat service. */
export function ChatView({ address, handle, greeting, language, metaFields, ref, ...props }: ChatViewProps) {
  const page = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => ({
    setLanguage: (value) => page.current?.injectJavaScript(scriptFor('setLanguage', value)),
    setMetaFields: (value) => page.current?.injectJavaScript(scriptFor('setMetaFields', value)),
  }));
  return (
    <WebView
      ref={page}
      source={{ uri: `${address}?${new URLSearchParams({ handle, greeting, language })}` }}
      title={props.title}
      onLoad={() => page.current?.injectJavaScript(scriptFor('setMetaFields', metaFields))}
      onMessage={(text) => text === CONVERSATION_ENDED && props.endConversationCallback()}
      onError={props.onError}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
