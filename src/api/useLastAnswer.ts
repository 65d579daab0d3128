import { useState } from 'react';

/** Keeps the last answer during a reload and after a failure, but never for another guest. */
export function useLastAnswer<Answer>(
  answer: Answer | undefined,
  guest: string | boolean | null | undefined,
) {
  const [last, setLast] = useState({ answer, guest });
  if (last.guest !== guest) setLast({ answer: undefined, guest });
  else if (answer && answer !== last.answer) setLast({ answer, guest });
  return last.answer;
}
