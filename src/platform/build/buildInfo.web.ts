// A browser has no over-the-air updates.
export const getRuntimeVersion = () => undefined;
export const getUpdateId = () => undefined;
