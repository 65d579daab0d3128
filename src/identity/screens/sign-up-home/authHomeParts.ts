/*
 * Containers for the sign-up home screen: growing backgrounds, a centred column of at most 480,
 * and a panel with rounded top corners.
 */
import { Box } from '@/universal-components';

export const SignUpHomeContainer = Box.withConfig({ flexGrow: 1 });
export const AuthContainer = Box.withConfig({
  flexGrow: 1,
  width: 'full',
  maxWidth: { base: 'full', sm: 480 },
  alignSelf: 'center',
});
export const SignUpContainer = Box.withConfig({
  flexGrow: 1,
  bg: 'token.background-pattern',
  borderTopLeftRadius: 30,
  borderTopRightRadius: 30,
});
