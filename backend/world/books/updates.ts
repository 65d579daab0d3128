/** The newest over-the-air update, if one is out. */
export const updateBook = (): { latestId?: string } => ({});
