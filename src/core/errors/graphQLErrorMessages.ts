/** What the servers say where an error's code alone doesn't tell. */
export const GraphQLErrorMessages = {
  USER_NOT_FOUND: 'USER_NOT_FOUND',
  INVALID_PHONE_NUMBER: 'INVALID_PHONE_NUMBER',
} as const;
