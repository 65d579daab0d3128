export interface DateOfBirth {
  month: string;
  day: string;
  year: string;
}

/** What guests' records hold when no date was given. */
export const POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES = ['', '0000-00-00', '0001-01-01', '1900-01-01'];

/** The date as "yyyy-MM-dd", or the empty text as long as a part is missing. */
export const formatDateObject = ({ year, month, day }: DateOfBirth) =>
  year && month && day ? [year.padStart(4, '0'), month.padStart(2, '0'), day.padStart(2, '0')].join('-') : '';

export function dobStringToObj(text: string): DateOfBirth {
  const parts = POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES.includes(text)
    ? null
    : /^(\d{4})-(\d{2})-(\d{2})/.exec(text);
  const [, year = '', month = '', day = ''] = parts ?? [];
  return { month, day, year };
}
