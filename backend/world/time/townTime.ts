/** All stores lie in this zone, and an hour of the day is meant there. */
export const TOWN_TIME_ZONE = 'America/Toronto';

const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

const format = new Intl.DateTimeFormat('en-GB', {
  timeZone: TOWN_TIME_ZONE,
  weekday: 'short',
  hour: 'numeric',
  minute: 'numeric',
});

export interface TownTime {
  /** Sunday is 0. */
  day: number;
  /** Since midnight. */
  minutes: number;
}

export function toTownTime(time: Date): TownTime {
  const parts = new Map(format.formatToParts(time).map(({ type, value }) => [type, value]));
  return {
    day: DAYS.indexOf(parts.get('weekday') ?? ''),
    minutes: Number(parts.get('hour')) * 60 + Number(parts.get('minute')),
  };
}

/** From "HH:mm", since midnight. */
export function toMinutes(text: string): number {
  const [hours = 0, minutes = 0] = text.split(':').map(Number);
  return hours * 60 + minutes;
}
