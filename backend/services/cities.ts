export interface City {
  /** The start of its postal codes, which the map service takes as a place id. */
  id: string;
  name: string;
  region: string;
  country: 'Canada' | 'USA';
  lat: number;
  lng: number;
}

type Row = [id: string, name: string, region: string, lat: number, lng: number];

const of = (country: City['country'], rows: Row[]) =>
  rows.map(([id, name, region, lat, lng]): City => ({ id, name, region, country, lat, lng }));

/** What a search for cities finds. Few of them have a store. */
export const cities = [
  ...of('Canada', [
    ['M5G', 'Toronto', 'Ontario', 43.66, -79.39],
    ['K1P', 'Ottawa', 'Ontario', 45.42, -75.7],
    ['K7L', 'Kingston', 'Ontario', 44.23, -76.49],
    ['H3B', 'Montreal', 'Québec', 45.5, -73.57],
    ['G1R', 'Québec', 'Québec', 46.81, -71.21],
    ['T5J', 'Edmonton', 'Alberta', 53.54, -113.49],
    ['V6B', 'Vancouver', 'British Columbia', 49.28, -123.11],
    ['R3C', 'Winnipeg', 'Manitoba', 49.89, -97.14],
    ['A1K', 'Torbay', 'Newfoundland and Labrador', 47.66, -52.73],
  ]),
  ...of('USA', [
    ['30303', 'Atlanta', 'Georgia', 33.75, -84.39],
    ['14201', 'Buffalo', 'New York', 42.9, -78.88],
    ['43215', 'Columbus', 'Ohio', 39.97, -83],
    ['48226', 'Detroit', 'Michigan', 42.33, -83.05],
    ['77002', 'Houston', 'Texas', 29.76, -95.37],
    ['44113', 'Cleveland', 'Ohio', 41.49, -81.7],
  ]),
];
