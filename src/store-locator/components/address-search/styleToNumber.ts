/** The number in a length such as "4px", without its sign. */
export const styleToNumber = (text?: string) => Number(text?.replace(/[^\d.]/g, '') ?? '');
