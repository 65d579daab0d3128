/*
 * Turns a town plan into a searchable Canadian address book without storing any house. A search
 * lists streets or houses, a group opens into its houses or units, and the id finally chosen
 * becomes a full address. The id carries all the state between those requests: it spells out the
 * street's index, the house and the unit, so nothing about a search is kept here.
 */
import { towns } from '../../../src/platform/maps/web/townPlan.ts';
import type { AddressSearchItem } from '../../../src/vq-fs-app/api/table/customer/kyc.ts';
import type { KycAddress } from '../../../src/vq-fs-app/application/model/kycAddress.ts';
import { beginsWordsOf } from '../../services/places.ts';
import { found } from '../frame/fields.ts';

const MOST_RESULTS = 8;
const UNITS = ['101', '102', '201', '202', '301', '302'];
const SAMPLE_HOUSES = ['1', '2', '3', '4', '5'];

const PROVINCE_NAMES: Record<string, Record<string, string>> = {
  ON: { en: 'Ontario', fr: 'Ontario' },
  QC: { en: 'Quebec', fr: 'Québec' },
};

/**
 * An index into this list is the first part of an id, so reordering or filtering it makes ids
 * handed out earlier point at other streets.
 */
const streets = towns
  .filter(({ country }) => country === 'CA')
  .flatMap(({ name: city, province, postalCode, country, streets, avenues }) =>
    Object.keys({ ...streets, ...avenues }).map((street) => ({
      street,
      city,
      province,
      postalCode,
      country,
    })),
  );

/** The street's place in the list, then the house and the unit, as far as they are known. */
type Path = [street: string, buildingNumber?: string, unitNumber?: string];

const pathOf = (id: string) => id.split('.') as Path;

/** Every number exists in every street, and every hundredth is a block of apartments. */
function membersOf([street, buildingNumber, unitNumber]: Path): Path[] {
  if (!buildingNumber) return SAMPLE_HOUSES.map((house) => [street, house]);
  // House 100 opens into six units, house 12 into nothing, and unit 101 of house 100 isn't split
  // again.
  const isBlock = !unitNumber && buildingNumber.endsWith('00');
  return isBlock ? UNITS.map((unit) => [street, buildingNumber, unit]) : [];
}

function toItem(path: Path, language?: string): AddressSearchItem {
  const [index, buildingNumber, unitNumber] = path;
  const { street, city, province, postalCode } = found(streets[Number(index)], 'street');
  // The count decides the description: a bare street ends in "- 5 Addresses", while a single
  // address shows its postal code.
  const count = membersOf(path).length;
  const place = `${city}, ${province}`;
  return {
    id: path.join('.'),
    text: `${[unitNumber, buildingNumber].filter(Boolean).join('-')} ${street}`.trim(),
    description: count
      ? `${place} - ${count} ${language === 'fr' ? 'adresses' : 'Addresses'}`
      : `${place} ${postalCode}`,
    isGroup: count > 0,
  };
}

export function findAddresses({ text = '', groupId, language }: Record<string, string | undefined>) {
  if (groupId) return membersOf(pathOf(groupId)).map((member) => toItem(member, language));
  // "100 king toronto" splits into house 100 and the words to match. Without a leading number the
  // whole text is matched, and the streets come back as groups.
  const [, buildingNumber, words] = /^(\d{1,6})?(.*)/.exec(text.trim()) ?? [];
  return streets
    .flatMap(({ street, city, province, postalCode }, index): Path[] =>
      beginsWordsOf(`${street} ${city} ${province} ${postalCode}`, words)
        ? [buildingNumber ? [String(index), buildingNumber] : [String(index)]]
        : [],
    )
    .slice(0, MOST_RESULTS)
    .map((path) => toItem(path, language));
}

export function retrieveAddress(id: string, language = 'en'): KycAddress {
  const [index, buildingNumber, unitNumber] = pathOf(id);
  const place = found(streets[Number(index)], 'address');
  const province = PROVINCE_NAMES[place.province]?.[language] ?? place.province;
  // An id that stops at the street isn't enough, since an address needs a house; the unit may be
  // absent.
  return { ...place, province, buildingNumber: found(buildingNumber, 'address'), unitNumber };
}
