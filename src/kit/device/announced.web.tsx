import type { PropsWithChildren, ReactElement } from 'react';
import type { LookProps } from '../theme/theme';

// Screen readers in a browser read out alerts and live regions without help.
export const Announcement = (_: PropsWithChildren) => null;
export const announced = (_props: LookProps, element: ReactElement) => element;
