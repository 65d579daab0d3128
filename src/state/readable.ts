import { defaultLogger } from '@/core/logging/defaultLogger';
import { isNil, isRecord } from '@/core/utils/general';

const isOptionalRecord = (value: unknown) => isNil(value) || isRecord(value);

/** Whether a saved line of the cart, with all beneath it, has what the screens take for granted. */
export const isReadableLine = (line: unknown): boolean =>
  isRecord(line) &&
  typeof line.cartId === 'string' &&
  typeof line._id === 'string' &&
  typeof line.quantity === 'number' &&
  isOptionalRecord(line.vendorConfigs) &&
  isOptionalRecord(line.pickerSelections) &&
  Array.isArray(line.children) &&
  line.children.every(isReadableLine);

/** What lies on the device may be damaged. The entries that can't be read are left out, and logged. */
export function keepReadable<Entry>(
  what: string,
  entries: readonly Entry[],
  isReadable: (entry: Entry) => boolean,
): Entry[] {
  const kept = entries.filter(isReadable);
  if (kept.length < entries.length) {
    const message = `${entries.length - kept.length} of ${entries.length} ${what} on the device can't be read`;
    defaultLogger.error({ message });
  }
  return kept;
}
