/*
 * Logs clicks for analytics and marketing under the scan path, unless the click brings its own
 * path.
 */
import { routes } from '@/core/navigation/routes';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';

type Click = Parameters<ReturnType<typeof useLogElementClick>>[0];

export function useLogScanClick() {
  const logClick = useLogElementClick();
  return (click: Click) => logClick({ path: routes.scan, ...click }, ['analytics', 'marketing']);
}
