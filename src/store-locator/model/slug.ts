import type { Restaurant } from '@/restaurants/model/restaurant';

export const slugify = (text: string) =>
  text
    .toLowerCase()
    .replace(/[*+~.,;()'"!:@]/g, '')
    .replace(/\s+/g, '-');

/** The store's number and its address, as they stand in a link. */
export function getStoreSEOSlug({ number, physicalAddress }: Restaurant) {
  if (!physicalAddress?.address1) return number ?? '';
  const { address1, city, stateProvince, postalCode } = physicalAddress;
  const parts = [address1.replace('/', '-'), city, stateProvince, postalCode].filter(Boolean);
  return `${number ?? ''}/${slugify(parts.join('--'))}`;
}
