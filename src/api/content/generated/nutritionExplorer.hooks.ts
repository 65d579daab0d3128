/*
 * Exports no hooks; the type import is erased when compiled.
 */
import type * as Types from './schema';

/**
 * Keeps this a module even with nothing to export.
 */
export {};
