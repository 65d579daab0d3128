export const signInBook = () => ({
  /** The latest sign-in session of each e-mail address and phone number. */
  sessions: new Map<string, string>(),
  /** Where each sign-in token went that was e-mailed: whoever has it owns the address. */
  mailedTokens: new Map<string, string>(),
  /** When codes were asked for, by recipient. */
  codeRequests: new Map<string, number[]>(),
});
