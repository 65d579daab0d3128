/*
 * Checks values from requests while the server runs, where the declared types guarantee nothing.
 * Each function returns the value with a narrower type or throws a `BadRequest` that names the
 * field.
 */
import type { PostalAddress } from '../../../src/vq-fs-app/api/table/customer/customer.ts';
import { BadRequest, isRecord } from '../../servers/httpServer.ts';

/**
 * Only `undefined` counts as missing, so null, 0 and an empty string pass through.
 */
export function found<T>(value: T | undefined, what: string): T {
  if (value === undefined) throw new BadRequest(`There is no such ${what}.`, 404);
  return value;
}

/**
 * Unless another form is given, one character that isn't white space is enough. The text comes
 * back untrimmed.
 */
export function requireText(value: unknown, name: string, form = /\S/): string {
  if (typeof value === 'string' && value.length <= 255 && form.test(value)) return value;
  throw new BadRequest(`"${name}" is missing or malformed.`);
}

export function requireBoolean(value: unknown, name: string): boolean {
  if (typeof value === 'boolean') return value;
  throw new BadRequest(`"${name}" must be true or false.`);
}

export function requireOneOf<T extends string>(value: unknown, name: string, choices: readonly T[]): T {
  if (choices.includes(value as T)) return value as T;
  throw new BadRequest(`"${name}" must be one of ${choices.join(', ')}.`);
}

export function requireAddress(value: unknown): PostalAddress {
  // Anything that isn't a record is treated as empty, and so fails on `buildingNumber`, the first
  // required name.
  const address = isRecord(value) ? value : {};
  // Empty optional fields are left out, but one that is filled in must be valid text. Names in
  // neither list are dropped.
  const optional = ['unitNumber', 'country', 'moveInTimeFrame'].filter((name) => address[name]);
  const names = ['buildingNumber', 'street', 'city', 'province', 'postalCode', ...optional];
  return Object.fromEntries(
    names.map((name) => [name, requireText(address[name], name)]),
  ) as unknown as PostalAddress;
}
