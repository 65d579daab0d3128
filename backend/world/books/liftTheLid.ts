/** A roll, and what became of it. */
export interface Roll {
  referenceId: string;
  guestId: string;
  eventId: string;
  createdAt: Date;
  type: 'roll' | 'shared' | 'ballot' | 'claim' | 'claimed' | 'prize';
  prizeId?: string;
  redemptionCode?: string;
  /** Of the link that it was given away with. */
  token?: string;
}

interface SharedRolls {
  guestId: string;
  count: number;
  acceptedBy?: string;
}

export const liftTheLidBook = () => ({
  /** Newest first. */
  rolls: [] as Roll[],
  /** By token. */
  links: new Map<string, SharedRolls>(),
  /** What the next rolls win, in place of the draw. */
  nextPrizes: [] as string[],
  awarded: 184_206,
});
