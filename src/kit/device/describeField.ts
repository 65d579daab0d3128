/** Has a field read out with the message that stands under it. Phones can't follow a reference to it. */
export const describeField = (_messageId: string, message: string | undefined): object => ({
  accessibilityHint: message,
});
