/*
 * Opens a sheet for the message that goes with a transaction. Each change is passed to the caller
 * at once, so the Done button merely closes the sheet, and closing it another way keeps the text
 * too.
 */
import { useState } from 'react';
import { SheetTextArea } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { useFooterButton } from '../../sheets/useFooterButton';

const MOST_CHARACTERS = 150;

interface MessageProps {
  /** The message when the sheet opens. */
  messageText: string;
  setMessageText: (text: string) => void;
}

function Message({ messageText, setMessageText }: MessageProps) {
  // The sheet's content is created once, at opening, with the message of that moment. The field
  // therefore needs its own state to show what is typed.
  const [text, setText] = useState(messageText);
  const { closeSheet } = useSheet();
  // 150 characters still pass and 151 disable the button. The field limits its input to the same
  // number, so this matters for a message that was already longer at opening.
  useFooterButton({
    label: getCopy().p2pComposer.done,
    isDisabled: text.length > MOST_CHARACTERS,
    onPress: closeSheet,
  });

  const handleChange = (next: string) => {
    setText(next);
    setMessageText(next);
  };
  return (
    <SheetTextArea
      accessibilityLabel={getCopy().p2pComposer.message}
      value={text}
      onChangeText={handleChange}
      charLimit={MOST_CHARACTERS}
      maxLength={MOST_CHARACTERS}
      minHeight={128}
      maxHeight={231}
    />
  );
}

export function useTransactionMessage({ messageText, setMessageText }: MessageProps) {
  const { openSheet } = useSheet();
  const open = () =>
    openSheet({
      sheetProps: { headerProps: { title: getCopy().p2pComposer.messageTitle, closeOnX: true } },
      sheetContent: { bodyContent: <Message messageText={messageText} setMessageText={setMessageText} /> },
    });
  return { open };
}
