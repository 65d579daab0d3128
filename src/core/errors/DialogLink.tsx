/*
 * Draws an underlined link that runs the caller's handler and then opens its target, outside the
 * app or by in-app navigation, depending on the address.
 */
import { Text } from 'react-native';
import { isExternalLink } from '@/core/navigation/externalLink';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useOpenExternalLink } from '@/core/navigation/useOpenExternalLink';

interface Props {
  to: string;
  text: string;
  /** Runs before the link is followed. */
  onPress: () => void;
}

export function DialogLink({ to, text, onPress }: Props) {
  const { navigate } = useNavigation();
  const openExternalLink = useOpenExternalLink();

  const follow = () => {
    // Comes first, so the caller's work, such as closing a dialog, starts before navigation does.
    onPress();
    if (isExternalLink(to)) openExternalLink(to);
    else navigate(to);
  };

  return (
    <Text accessibilityRole="link" onPress={follow} style={{ textDecorationLine: 'underline' }}>
      {text}
    </Text>
  );
}
