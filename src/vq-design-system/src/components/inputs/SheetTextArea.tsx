import { TextArea, type TextAreaProps } from '../composites/text-area/TextArea';
import { TextCounter } from '../composites/text-area/TextCounter';
import { useSheetKeyboard } from './useSheetKeyboard';

export type SheetTextAreaProps = TextAreaProps & {
  /** Counts the characters against this limit. A longer text is kept, for the screen to refuse. */
  charLimit?: number;
};

/** The field of several lines for use inside a sheet, which keeps it above the keyboard. */
export function SheetTextArea({ charLimit, ...props }: SheetTextAreaProps) {
  const focusHandlers = useSheetKeyboard(props);
  const counter = charLimit !== undefined && (
    <TextCounter characterLimit={charLimit} characterCount={props.value?.length ?? 0} disableSkeleton />
  );
  return <TextArea rightElement={counter || undefined} {...props} {...focusHandlers} />;
}
