const DIGIT = /^\d$/;
const LETTER = /^[A-Z]$/;

/** A fixed character, or what one typed character must match. */
export type MaskSlot = string | RegExp;

const parse = (pattern: string): MaskSlot[] =>
  [...pattern].map((slot) => ({ D: DIGIT, L: LETTER })[slot] ?? slot);

const masks: Readonly<Record<string, readonly MaskSlot[]>> = {
  phoneNumber: parse('+1 (DDD) DDD-DDDD'),
  zipCode: parse('DDDDD-DDDD'),
  postalCode: parse('LDL DLD'),
};

export const getMask = (kind: string) => (Object.hasOwn(masks, kind) ? masks[kind] : undefined);
