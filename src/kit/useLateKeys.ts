import { useRef } from 'react';

/**
 * For fields that hand the focus on when they are full. A phone moves it some tens of milliseconds later, and until
 * then the full field still gets the keys. Gives what was typed behind the text that the field should show.
 */
export function useLateKeys() {
  const last = useRef('');
  return (text: string, shown: string) => {
    const before = last.current;
    last.current = text;
    // The phone may not have set the field's text back since the last key.
    const isStillThere = before.startsWith(shown) && text.startsWith(before) && text.length > before.length;
    return text.slice((isStillThere ? before : shown).length);
  };
}
