/** A UUID in its standard text form, to be used inside larger patterns too. */
export const UUID_REGEX_STRING = '[0-9a-fA-F]{8}(?:-[0-9a-fA-F]{4}){3}-[0-9a-fA-F]{12}';
export const GLOBAL_UUID_REGEX = new RegExp(UUID_REGEX_STRING, 'g');
