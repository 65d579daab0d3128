/**
 * Points a browser's field to its message by the element's id, so the text itself goes unused.
 */
export const describeField = (messageId: string, _message: string | undefined): object => ({
  'aria-describedby': messageId,
});
