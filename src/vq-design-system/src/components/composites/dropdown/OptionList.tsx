/*
 * Gives the rows in both kinds of dropdown the same compact, ruled look; a caller's props come
 * last and win.
 */
import { kit } from '../../../kit';
import { SheetList, type SheetListProps } from '../sheet-list/SheetList';

/** The rows of a dropdown's sheet. */
export function OptionList<Option>(props: SheetListProps<Option>) {
  const { space } = kit.useTheme();
  return (
    <SheetList variant="compact" keylines contentContainerStyle={{ paddingVertical: space[4] }} {...props} />
  );
}
