/*
 * Renders underlined text that acts as a link and can navigate to a route, call a handler or do
 * both.
 */
import type { ComponentProps } from 'react';
import { Text } from '@/vq-design-system/src';
import type { NavigationTarget } from '../../navigation/routes';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';

interface TextLinkProps extends Omit<ComponentProps<typeof Text>, 'onPress'> {
  to?: NavigationTarget['route'];
  onPress?: () => void;
}

export function TextLink({ to, onPress, ...props }: TextLinkProps) {
  const navigation = useFsNavigation();
  // Navigation is requested first and the caller's handler runs after it; with neither, a press
  // does nothing.
  const follow = () => {
    if (to) navigateTo(navigation, { route: to });
    onPress?.();
  };
  return <Text variant="linkMd" underline accessibilityRole="link" onPress={follow} {...props} />;
}
