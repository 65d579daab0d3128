import { Box } from '@/universal-components';

/** Fills its parent, and holds a loading indicator in the middle. */
export const CenteredBox = Box.withConfig({
  width: 'full',
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
});
