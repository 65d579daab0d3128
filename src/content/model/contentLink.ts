import { outsidePath } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';

/**
 * Where a path that editors typed leads. The menu's sections and products are known only as links, and most static
 * pages only by navigating to them.
 */
export const toLinkTarget = (path: string) => ({
  to: outsidePath(path),
  linkPath: path.startsWith(`${routes.menu}/`) ? path : undefined,
});
