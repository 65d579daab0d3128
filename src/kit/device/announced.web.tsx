import type { PropsWithChildren, ReactElement } from 'react';
import type { LookProps } from '../theme/theme';

// A browser's reader sees to alerts and live regions by itself.
export const Announcement = (_: PropsWithChildren) => null;
export const announced = (_props: LookProps, element: ReactElement) => element;
