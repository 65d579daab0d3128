import type { FoundPlace } from '@/core/container/appServices';
import type { WeatherLocation } from '@/core/container/weatherTypes';

const citiesOf = (country: string, rows: [id: string, name: string, region: string][]) =>
  rows.map(
    ([id, name, region]): WeatherLocation => ({
      id,
      name,
      region,
      country,
      fullAddress: `${name}, ${region}, ${country}`,
    }),
  );

export const SUGGESTED_CITIES: Partial<Record<string, readonly WeatherLocation[]>> = {
  CA: citiesOf('Canada', [
    ['T5J', 'Edmonton', 'Alberta'],
    ['H3B', 'Montreal', 'Québec'],
    ['M5G', 'Toronto', 'Ontario'],
    ['V6B', 'Vancouver', 'British Columbia'],
    ['R3C', 'Winnipeg', 'Manitoba'],
  ]),
  US: citiesOf('USA', [
    ['30303', 'Atlanta', 'Georgia'],
    ['14201', 'Buffalo', 'New York'],
    ['43215', 'Columbus', 'Ohio'],
    ['48226', 'Detroit', 'Michigan'],
    ['77002', 'Houston', 'Texas'],
  ]),
};

export const toWeatherLocation = ({
  id,
  fullAddress,
  postalCode,
  name = '',
  region = '',
  country = '',
}: FoundPlace): WeatherLocation => ({ id: String(id), fullAddress, postalCode, name, region, country });

export const NO_PLACE: WeatherLocation = { id: '', fullAddress: '', name: '', region: '', country: '' };
