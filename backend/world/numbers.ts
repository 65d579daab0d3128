/*
 * Adds up amounts, makes random digits and writes cents as dollars.
 */
import { randomInt } from 'node:crypto';

export const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * A string, so zeros at the front stay.
 */
export const randomDigits = (length: number) => Array.from({ length }, () => randomInt(10)).join('');

/** As the servers write an amount: "$4.50". */
export const formatDollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;
