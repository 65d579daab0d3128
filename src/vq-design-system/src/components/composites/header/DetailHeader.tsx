import { kit } from '../../../kit';
import { HeaderBar } from './HeaderBar';
import type { HeaderBarProps } from './headerProps';

/** Belongs to the page at first, and becomes a bar of its own when the content scrolls. */
export function DetailHeader({ testID = 'detailHeader', ...props }: HeaderBarProps) {
  const { shadowColor, shadowOffset, ...shadow } = kit.useTheme().shadows[0];
  return <HeaderBar {...props} testID={testID} backdrop={shadow} />;
}
