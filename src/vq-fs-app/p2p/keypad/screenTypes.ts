/** The pad's sizes: a key as a part of the screen's height, and the amount's type in points. */
export const screenTypes = {
  sendOrReceive: { keyHeight: 0.075, amountSize: 52 },
  splitTheBillScreenStyles: { keyHeight: 0.065, amountSize: 44 },
};

export type ScreenType = keyof typeof screenTypes;
