export type TemperatureUnit = 'C' | 'F';

export interface WeatherLocation {
  id: string;
  /** The place in one line, such as "Toronto, Ontario, Canada". */
  fullAddress: string;
  name: string;
  region: string;
  country: string;
  /** Latitude and longitude joined by a comma. */
  coordinates?: string;
  postalCode?: string;
  /** The place's coordinates couldn't be found. */
  hasError?: boolean;
}

export interface WeatherConditions {
  icon: string;
  temp: number;
  conditions: string;
  [field: string]: unknown;
}

/** The weather service's own record; the current weather adds `description`. */
export interface WeatherReply {
  currentConditions?: WeatherConditions;
  description?: string;
  [field: string]: unknown;
}
