import { createLineIcons } from './createLineIcon';
import { everyday } from './drawings/everyday';

/** The few of `Icons` that the app draws from its start on: importing them leaves the others for later. */
export const EverydayIcons = createLineIcons(everyday);
export type EverydayIconKey = keyof typeof everyday;
