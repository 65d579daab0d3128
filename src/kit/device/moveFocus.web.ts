/*
 * Gives the element the browser's own focus, or does nothing while the ref is missing or empty.
 */
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

export const moveFocus = (target: RefObject<HostInstance | null> | undefined) => target?.current?.focus();
