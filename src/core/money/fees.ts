interface Amount {
  name: string;
  totalCents: number;
}

/** Server fee names that are shown under another one. */
export const FEES: Record<string, string> = { single_use_cup_fee: 'singleUseCup' };

/** The names under which the server lists donations among an order's cart donations. */
export const DONATIONS = { ROUND_UP: 'Round UP' } as const;

/** Sums fees whose names differ at most in letter case. */
export function getFeesByGroup(fees?: readonly Amount[] | null): Record<string, number> {
  const groups: Record<string, number> = {};
  for (const { name, totalCents } of fees ?? []) {
    const group = name.toLowerCase();
    groups[group] = (groups[group] ?? 0) + totalCents;
  }
  return groups;
}

export const getStandardizedName = ({ name }: { name: string }) => FEES[name] ?? name;

interface OrderWithDonations {
  cart?: { donations?: readonly Amount[] | null } | null;
}

export const getRoundUpDonations = (order?: OrderWithDonations | null) =>
  order?.cart?.donations?.find(({ name }) => name === DONATIONS.ROUND_UP);
