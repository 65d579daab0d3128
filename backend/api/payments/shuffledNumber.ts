import { randomInt } from 'node:crypto';
import type { KelmCard } from '../../world/wallets.ts';

/** What a till scans: a shift, then the card's digits moved on by it. Every reading looks different. */
export function shuffleNumber({ number }: KelmCard): string {
  const shift = randomInt(1, 10);
  const digits = Array.from(number, (digit) => (Number(digit) + shift) % 10);
  return `${shift}${digits.join('')}`;
}

export const unshuffleNumber = ([shift, ...digits]: string) =>
  digits.map((digit) => (Number(digit) + 10 - Number(shift)) % 10).join('');
