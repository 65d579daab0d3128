import { outsidePath } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';

/**
 * The props of a link to a path from the content system. Paths into the menu are followed as links, all others by
 * navigating to them.
 */
export const toLinkTarget = (path: string) => ({
  to: outsidePath(path),
  linkPath: path.startsWith(`${routes.menu}/`) ? path : undefined,
});
