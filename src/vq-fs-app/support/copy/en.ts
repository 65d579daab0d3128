/**
 * Holds the English wording of the support screens. Its shape is also the type of the French copy,
 * so a key added here must be added there too.
 */
export const en = {
  supportAccessRequest: {
    title: 'Support request',
    subtitle: 'Are you on the phone with us?',
    bodyText:
      'Our support line is asking for access to your account. Accept only if you called us yourself and are still on the line.',
    rejectButtonText: 'Reject',
    acceptButtonText: 'Accept',
  },
  supportPages: {
    chat: 'Chat with us',
    closeChat: 'Close the chat',
    chatFailed: 'The chat isn’t available right now. Check your connection and try again.',
    pageFailed: 'We couldn’t load this page. Check your connection and try again.',
  },
};
