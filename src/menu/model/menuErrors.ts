/** The content system could not be asked for a menu object. */
export class MenuDataError extends Error {
  override name = 'MenuDataError';

  constructor(message: string, cause: unknown) {
    super(message, { cause });
  }
}

/** There is no such kind of menu object, or no such item. */
export class NotFoundMenuItemError extends Error {
  override name = 'NotFoundMenuItemError';
  readonly notFoundError = true;

  constructor(typeOrItemId: string, cause?: unknown) {
    super(`Menu item not found: ${typeOrItemId}`, { cause });
  }
}
