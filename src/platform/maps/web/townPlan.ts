// The towns of the miniature world. The browser's map draws them, and the miniature's place search finds
// addresses in them, so that the two agree. Node runs this file as it stands: it imports nothing.

/** Latitude and longitude. */
export type Place = readonly [number, number];

/**
 * Streets, avenues and parks share one system of metres, with its origin at the centre and its
 * axes turned with the grid. The keys of the three records are the names written on the map. The
 * street grid is kept for each Town object once it has been laid out, so a change to the streets,
 * avenues or radius of the same object has no effect on it afterwards.
 */
export interface Town {
  /**
   * Written on the map only below level 13; from there on, names of parks and streets take its
   * place.
   */
  name: string;
  province: string;
  country: 'CA' | 'US';
  postalCode: string;
  /**
   * Offset 0 runs through this point. Toronto has King Street West and Yonge Street at 0, so its
   * centre is where they cross.
   */
  center: Place;
  /** In metres. */
  radius: number;
  /** Degrees by which the street grid is turned, counterclockwise. */
  turn: number;
  /** Streets from west to east, by the metres that they lie north of the centre. */
  streets: Record<string, number>;
  /** Streets from south to north, by the metres that they lie east of it. */
  avenues: Record<string, number>;
  /** West, south, east and north edge, in the same metres. */
  parks?: Record<string, readonly [number, number, number, number]>;
}

/**
 * The equator's 40,075,017 metres divided by 360. The projection uses the same circumference,
 * which is why names placed through degrees land on streets painted in metres.
 */
const METERS_PER_DEGREE = 111_320;

/** The place that lies so many metres along the town's streets and avenues. */
export function placeInTown({ center: [lat, lng], turn }: Town, east: number, north: number): Place {
  // Turns the town's axes back to true east and north. In Toronto, turned by 15.7 degrees, 1000
  // metres along a street lead about 963 metres east and 271 metres north.
  const angle = (turn * Math.PI) / 180;
  const x = east * Math.cos(angle) - north * Math.sin(angle);
  const y = east * Math.sin(angle) + north * Math.cos(angle);
  // A degree of longitude shrinks with the cosine of the latitude. At Toronto it spans about
  // 80,500 metres, so those 963 metres add about 0.012 degrees. The town's own latitude serves for
  // the whole town, which is close enough at this size.
  return [lat + y / METERS_PER_DEGREE, lng + x / (METERS_PER_DEGREE * Math.cos((lat * Math.PI) / 180))];
}

/**
 * The order matters where towns overlap, as Etobicoke and Mississauga do: the later one is painted
 * on top, but the earlier one's names claim their spots first. Unnamed streets fill the gaps
 * between the named ones. Eglinton Avenue West lies 2000 metres from St. Clair Avenue West, so one
 * more main street appears halfway, at 5350. Some parks take their edges from street offsets:
 * Bellwoods Park reaches from Ossington to Strachan Avenue and from Queen to Dundas Street, so its
 * numbers have to move with theirs.
 */
export const towns: readonly Town[] = [
  {
    name: 'Toronto',
    province: 'ON',
    country: 'CA',
    postalCode: 'M5V 2M9',
    center: [43.6492, -79.3779],
    radius: 14_000,
    turn: 15.7,
    streets: {
      'Queens Quay West': -860,
      'Front Street West': -330,
      'Wellington Street West': -170,
      'King Street West': 0,
      'Adelaide Street West': 130,
      'Richmond Street West': 250,
      'Queen Street West': 370,
      'Dundas Street West': 820,
      'College Street': 1350,
      'Harbord Street': 1850,
      'Bloor Street West': 2300,
      'Dupont Street': 3300,
      'St. Clair Avenue West': 4350,
      'Eglinton Avenue West': 6350,
      'Lawrence Avenue West': 8400,
    },
    avenues: {
      'Jane Street': -8200,
      'Keele Street': -6200,
      'Lansdowne Avenue': -5000,
      'Dufferin Street': -4150,
      'Ossington Avenue': -3400,
      'Strachan Avenue': -2850,
      'Bathurst Street': -2150,
      'Portland Street': -1900,
      'Spadina Avenue': -1440,
      'John Street': -980,
      'University Avenue': -620,
      'Bay Street': -220,
      'Yonge Street': 0,
      'Jarvis Street': 480,
      'Parliament Street': 1230,
      'Broadview Avenue': 2450,
      'Pape Avenue': 3300,
      'Coxwell Avenue': 4600,
      'Woodbine Avenue': 5700,
    },
    parks: {
      'Bellwoods Park': [-3400, 370, -2850, 820],
      'Garrison Common': [-2850, -860, -2150, -330],
      'Grange Park': [-1210, 520, -980, 820],
      'Queen’s Park': [-980, 1350, -620, 1850],
      'Allan Gardens': [480, 1085, 855, 1350],
      'High Park': [-7400, 820, -6200, 2300],
    },
  },
  {
    name: 'Etobicoke',
    province: 'ON',
    country: 'CA',
    postalCode: 'M9W 1J3',
    center: [43.692, -79.57],
    radius: 4200,
    turn: 17,
    streets: { 'Dixon Road': 0, 'Belfield Road': 1100 },
    avenues: { 'Martin Grove Road': 0, 'Kipling Avenue': 1000 },
  },
  {
    name: 'Mississauga',
    province: 'ON',
    country: 'CA',
    postalCode: 'L4V 1E4',
    center: [43.6987, -79.6349],
    radius: 3400,
    turn: 48,
    streets: { 'Derry Road': 900, 'American Drive': -500 },
    avenues: { 'Airport Road': 0, 'Goreway Drive': 1200 },
  },
  {
    name: 'Ottawa',
    province: 'ON',
    country: 'CA',
    postalCode: 'K1N 7A1',
    center: [45.4276, -75.6922],
    radius: 7000,
    turn: 30,
    streets: { 'Rideau Street': -220, 'York Street': 90, 'Laurier Avenue': -750 },
    avenues: { 'ByWard Market Square': 0, 'Elgin Street': -500, 'King Edward Avenue': 600 },
  },
  {
    name: 'Kingston',
    province: 'ON',
    country: 'CA',
    postalCode: 'K7L 1A1',
    center: [44.2312, -76.4879],
    radius: 4000,
    turn: -14,
    streets: { 'Princess Street': 0, 'Johnson Street': -260 },
    avenues: { 'Division Street': -480, 'Bagot Street': 260 },
  },
  {
    name: 'Montréal',
    province: 'QC',
    country: 'CA',
    postalCode: 'H3B 2Y5',
    center: [45.5007, -73.5727],
    radius: 10_000,
    turn: 56,
    streets: {
      'rue Sainte-Catherine Ouest': 0,
      'rue Sherbrooke Ouest': 380,
      'boulevard René-Lévesque Ouest': -280,
    },
    avenues: { 'rue Peel': -80, 'rue Guy': -720, 'boulevard Saint-Laurent': 1250 },
    parks: { 'Mont Royal': [-1200, 900, 900, 2200] },
  },
  {
    name: 'Québec',
    province: 'QC',
    country: 'CA',
    postalCode: 'G1R 2H1',
    center: [46.8054, -71.2174],
    radius: 6000,
    turn: 40,
    streets: { 'Grande Allée Est': 0, 'rue Saint-Jean': 520 },
    avenues: { 'avenue Cartier': -620, 'rue D’Auteuil': 560 },
    parks: { 'Plaines d’Abraham': [-1500, -650, 400, -150] },
  },
  {
    name: 'Huntsville',
    province: 'ON',
    country: 'CA',
    postalCode: 'P1H 1A1',
    center: [45.3269, -79.2168],
    radius: 1800,
    turn: 20,
    streets: { 'Main Street': 0 },
    avenues: { 'Brunel Road': 0 },
  },
  {
    name: 'Buffalo',
    province: 'NY',
    country: 'US',
    postalCode: '14202',
    center: [42.8955, -78.8748],
    radius: 7000,
    turn: -12,
    streets: { 'Tupper Street': -120, 'Allen Street': 450 },
    avenues: { 'Delaware Avenue': 0, 'Elmwood Avenue': -200, 'Main Street': 360 },
  },
  {
    name: 'Detroit',
    province: 'MI',
    country: 'US',
    postalCode: '48226',
    center: [42.3345, -83.0489],
    radius: 9000,
    turn: 27,
    streets: { 'Jefferson Avenue': -700, 'Adams Avenue': 300 },
    avenues: { 'Woodward Avenue': 0, 'Cass Avenue': -400 },
  },
  {
    name: 'Cleveland',
    province: 'OH',
    country: 'US',
    postalCode: '44115',
    center: [41.5008, -81.6839],
    radius: 8000,
    turn: 12,
    streets: { 'Euclid Avenue': 0, 'Superior Avenue': 350 },
    avenues: { 'East 9th Street': -220, 'East 22nd Street': 750 },
  },
];
