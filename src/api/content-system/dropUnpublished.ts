/**
 * A list of references has null in the place of each document that isn't published. They go, from the answer itself:
 * a copy of the menu would hold up a screen.
 */
export function dropUnpublished<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer) && answer.includes(null))
    answer.splice(0, answer.length, ...answer.filter((entry) => entry !== null));
  for (const member of Object.values(answer)) dropUnpublished(member);
  return answer;
}
