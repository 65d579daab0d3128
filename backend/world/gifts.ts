/** The treats that guests can send for points. Each id also names the treat's picture. */
export const GIFTS = [
  { giftId: 'honey-glazed', points: 50, en: 'A doughnut', fr: 'Un beigne' },
  { giftId: 'cold-brew', points: 200, en: 'A cold brew', fr: 'Un café infusé à froid' },
  { giftId: 'maple-bacon-muffin', points: 400, en: 'A breakfast sandwich', fr: 'Un sandwich déjeuner' },
] as const;
