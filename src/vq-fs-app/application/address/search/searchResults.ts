import type { AddressSearchItem } from '../../../api/table/customer/kyc';

export const validateAddressFindResponse = (items: AddressSearchItem[]) => items.filter(({ text }) => text);

export interface TextRun {
  text: string;
  isBold: boolean;
}

/** Regular and bold runs in turn, beginning and ending with a regular one. */
export function highlightText(text: string, searchValue: string): TextRun[] {
  const [haystack, needle] = [text.toLowerCase(), searchValue.toLowerCase()];
  const runs: TextRun[] = [];
  let end = 0;
  for (let start = haystack.indexOf(needle); needle && start >= 0; start = haystack.indexOf(needle, end)) {
    runs.push({ text: text.slice(end, start), isBold: false });
    end = start + needle.length;
    runs.push({ text: text.slice(start, end), isBold: true });
  }
  return [...runs, { text: text.slice(end), isBold: false }];
}

/** A group's description without its count of addresses. */
export function describeGroup(description: string) {
  const parts = description.split(' - ');
  if (parts.length === 2) return parts[0];
  return parts.length === 1 && /addresses/i.test(description) ? '' : description;
}
