/*
 * Checks how the timetable functions judge opening, closing and the next opening, and how the same
 * hours are put into words. Most cases are rows of short spans for Wednesday, Thursday and
 * sometimes Friday, which two helpers expand into timetable fields. The time asked about is handed
 * in, mostly one on a fixed Thursday, so the results don't depend on the clock.
 */
import {
  checkIfDateIsWithinCloseTimeAndMinutes,
  checkIfWithinOneHourOfCloseToday,
  getNextOpening,
  isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours,
  isRestaurantOpen,
  nextCloseDay,
} from './openingHours';
import { readableCloseHourToday, readableHour, readableTimeInterval } from './readableHours';
import type { OperatingHours } from './restaurant';

/** Far from the day on which the tests run. */
const thursdayAt = (time: string) => new Date(`2031-05-15T${time}:00`);

/**
 * The prefix "thr" with "08:00-20:00" gives thrOpen "08:00:00" and thrClose "20:00:00". Without a
 * span both fields are left out, which stands for a day on which the store stays closed.
 */
const day = (prefix: string, span = '') => {
  const [open, close] = span.split('-');
  return span ? { [`${prefix}Open`]: `${open}:00`, [`${prefix}Close`]: `${close}:00` } : {};
};
const hours = (wednesday: string, thursday: string, friday?: string): OperatingHours => ({
  ...day('wed', wednesday),
  ...day('thr', thursday),
  ...day('fri', friday),
});

// The rows cover both exclusive ends, equal times as open around the clock, and spans past
// midnight. At 01:00 on Thursday, Wednesday's 18:00-02:00 still counts, but Thursday's own
// 06:00-02:00 doesn't, since it starts five hours later.
it.each([
  ['', '08:00-20:00', '12:00', true],
  ['', '08:00-20:00', '08:00', false],
  ['', '08:00-20:00', '20:00', false],
  ['', '06:00-06:00', '03:00', true],
  ['06:00-02:00', '06:00-02:00', '01:00', true],
  ['06:00-02:00', '06:00-02:00', '03:00', false],
  ['06:00-02:00', '06:00-02:00', '23:00', true],
  ['', '06:00-02:00', '01:00', false],
  ['18:00-02:00', '', '01:30', true],
  ['18:00-02:00', '', '02:30', false],
  ['08:00-20:00', '', '12:00', false],
  ['18:00-02:00', '08:00-20:00', '01:00', true],
  ['06:00-22:00', '06:00-02:00', '01:00', false],
])('after "%s" on Wednesday, "%s" on Thursday at %s is open: %s', (wednesday, thursday, time, isOpen) => {
  expect(isRestaurantOpen(hours(wednesday, thursday), thursdayAt(time))).toBe(isOpen);
});

it('reads only the time of day of the longer forms, and takes nonsense for closed', () => {
  const noon = thursdayAt('12:00');
  expect(
    isRestaurantOpen({ thrOpen: '1900-01-01 08:00:00.0000000', thrClose: '1970-01-01 20:00:00' }, noon),
  ).toBe(true);
  // An unreadable closing time must not leave the store open on the strength of its valid opening.
  expect(isRestaurantOpen({ thrOpen: '08:00:00', thrClose: '25:00:00' }, noon)).toBe(false);
  expect(isRestaurantOpen(null, noon)).toBe(false);
});

// The three expected values follow the order of the functions in the tests array. At 23:45 with a
// closing at 00:30, the first function moves the closing to tomorrow and finds 45 minutes left,
// while the second leaves it on this morning and says no. The rows with 23:59 differ in Friday's
// opening: 00:00 makes the store count as open without a break, 05:00 doesn't.
it.each([
  ['08:00-20:00', '', '18:59', [false, false, true]],
  ['08:00-20:00', '', '19:00', [true, true, true]],
  ['08:00-20:00', '', '19:40', [true, true, false]],
  ['08:00-20:00', '', '21:00', [false, false, false]],
  ['08:00-00:30', '', '23:45', [true, false, true]],
  ['00:00-23:59', '00:00-23:59', '23:49', [true, true, true]],
  ['00:00-23:59', '05:00-23:59', '23:49', [true, true, false]],
  ['00:00-00:00', '00:00-00:00', '23:49', [false, false, true]],
])('judges the closing of "%s", followed by "%s", at %s', (thursday, friday, time, expected) => {
  const tests = [
    checkIfDateIsWithinCloseTimeAndMinutes,
    checkIfWithinOneHourOfCloseToday,
    isOpenIfNotWithinMinutesOfCloseTodayAndNot24hours,
  ];
  expect(tests.map((test) => test(hours('', thursday, friday), thursdayAt(time)))).toEqual(expected);
});

// In the last row Thursday has opened at 00:00, so its closing at 20:00 replaces Wednesday's 02:00
// although both spans cover 01:30.
it.each([
  ['18:00-02:00', '08:00-20:00', '01:30', '2:00 a.m.', true],
  ['18:00-02:00', '08:00-20:00', '02:30', '8:00 p.m.', false],
  ['18:00-00:30', '18:00-00:30', '00:10', '12:30 a.m.', true],
  ['18:00-02:00', '00:00-20:00', '01:30', '8:00 p.m.', false],
])(
  'closes after "%s" on Wednesday and "%s" on Thursday, seen at %s, at %s',
  (wednesday, thursday, ...seen) => {
    const [time, closing, isNear] = seen;
    const week = hours(wednesday, thursday);
    expect(readableCloseHourToday(week, undefined, thursdayAt(time))).toBe(closing);
    expect(checkIfDateIsWithinCloseTimeAndMinutes(week, thursdayAt(time))).toBe(isNear);
  },
);

it('finds the next opening, over days without hours too', () => {
  const week = hours('', '08:00-20:00', '09:00-20:00');
  expect(getNextOpening(week, thursdayAt('07:00'))).toEqual(thursdayAt('08:00'));
  expect(getNextOpening(week, thursdayAt('21:00'))).toEqual(new Date('2031-05-16T09:00:00'));
  // With hours on Wednesday alone, the search from Thursday evening has to run on to the Wednesday
  // of the next week, six days later.
  expect(getNextOpening(hours('08:00-20:00', ''), thursdayAt('21:00'))).toEqual(
    new Date('2031-05-21T08:00:00'),
  );
});

it('puts hours into words', () => {
  const texts = { fallbackMessage: 'Closed', open24HoursMessage: 'All day' };
  const line = readableTimeInterval(texts);
  expect(line('07:00:00', '19:30:00')).toBe('7:00 a.m. - 7:30 p.m.');
  expect(line('00:00:00', '00:00:00')).toBe('All day');
  expect(line('07:00:00', null)).toBe('Closed');
  // In this pattern midnight no longer reads like the text that the formatter looks for, so the
  // all-day message gives way to the plain interval.
  expect(readableTimeInterval({ ...texts, timeFormat: 'HH:mm' })('00:00:00', '00:00:00')).toBe(
    '00:00 - 00:00',
  );
  expect(readableHour({ timeString: 'soon' })).toBe('hours not available');
  expect(readableCloseHourToday(hours('', '08:00-20:00'), undefined, thursdayAt('12:00'))).toBe('8:00 p.m.');
});

it('reads tomorrow’s closing time, also over the end of the week', () => {
  const week = { ...hours('', '08:00-20:00', '08:00-23:00'), ...day('sun', '09:00-17:00') };

  expect(nextCloseDay(week, thursdayAt('23:59'))).toBe('23:00:00');
  // This date is a Saturday, the last entry of Days, so tomorrow has to wrap round to Sunday at
  // the front.
  expect(nextCloseDay(week, new Date('2031-05-17T12:00'))).toBe('17:00:00');
});
