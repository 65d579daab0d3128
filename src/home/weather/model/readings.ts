/*
 * Formats temperatures and picks the coming hours out of a forecast.
 */
import type { WeatherReply } from '@/core/container/weatherTypes';

export const temperatureUnitDisplayMap = { C: '°C', F: '°F' } as const;

/** The template turns -0 into "0". */
export const writeTemperature = (degrees: number) => `${Math.round(degrees)}°`;

export interface HourlyReading {
  /** Seconds since 1970. */
  datetimeEpoch: number;
  icon: string;
  temp: number;
}

/**
 * Hours keep the order of the reply. One that starts exactly at the given time is left out.
 */
export function getComingHours(forecast: WeatherReply, time: Date, count: number) {
  // A reply whose days aren't an array gives an empty list instead of failing.
  const days = Array.isArray(forecast.days) ? (forecast.days as { hours?: HourlyReading[] }[]) : [];
  return days
    .flatMap(({ hours = [] }) => hours)
    .filter(({ datetimeEpoch }) => datetimeEpoch * 1000 > time.getTime())
    .slice(0, count);
}
