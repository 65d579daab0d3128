import { type KeyboardAvoidingViewProps, Platform, KeyboardAvoidingView as PlatformView } from 'react-native';

const FLEXIBLE = { flexGrow: 1, flexShrink: 1 };

/** For a layout outside `Screen`, which makes room for the keyboard by itself. */
export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <PlatformView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={FLEXIBLE} {...props} />
);
