/*
 * Builds the table from which `Icon` takes a glyph by its full name, such as "mi:add". Two sets of
 * short names point to shared drawings, get their prefix and are joined into one catalogue. From
 * that come both the list of names and, with one glyph added, the map of components.
 */
import { evenOdd, filled } from '@/vq-design-system/src/components/icons/drawing';
import { lineDrawings as drawn } from '@/vq-design-system/src/components/icons/icons';
import { createDrawing, type DrawingData } from './createDrawing';

/**
 * An upright bar with round ends, 2.2 wide and centred on x = 12.
 */
const exclamation = 'M13.1 7v5.6a1.1 1.1 0 0 1 -2.2 0v-5.6a1.1 1.1 0 0 1 2.2 0z';
/**
 * A circle around (12, 12) with a radius of 9.5, made of two half arcs.
 */
const disc = 'M12 2.5a9.5 9.5 0 1 0 0 19a9.5 9.5 0 0 0 0-19z';
/**
 * `y` is the centre of the dot: the path starts at its left edge, 10.75, and ends 2.5 further
 * right, so the centre is at x = 12.
 */
const dot = (y: number) => `M10.75 ${y}a1.25 1.25 0 1 0 2.5 0a1.25 1.25 0 0 0 -2.5 0z`;

/**
 * Under the even-odd rule a point inside two outlines stays empty, so the mark is cut out of the
 * disc and shows what lies behind it. The parts must not overlap each other, or the overlap would
 * be filled again.
 */
const errorDisc = filled(evenOdd(`${disc}${exclamation}${dot(16.4)}`));
const infoDisc = filled(
  evenOdd(`${disc}${dot(7.7)}M13.1 11.4v5.2a1.1 1.1 0 0 1 -2.2 0v-5.2a1.1 1.1 0 0 1 2.2 0z`),
);
const warningTriangle = filled(
  evenOdd(
    `M13.95 3.88l7.75 13.5a2.25 2.25 0 0 1 -1.95 3.37h-15.5a2.25 2.25 0 0 1 -1.95-3.37l7.75-13.51a2.25 2.25 0 0 1 3.9 .01zM13 9.25v4.25a1 1 0 0 1 -2 0v-4.25a1 1 0 0 1 2 0z${dot(16.75)}`,
  ),
);
/**
 * Left out of the catalogue and added straight to the map, so "mci:share" can be drawn but is not
 * listed by `getIconNames`.
 */
const share = filled(
  'M17.5 2.5a3.25 3.25 0 1 1 -2.4 5.44l-5.95 3.33a3.27 3.27 0 0 1 0 1.46l5.95 3.33a3.25 3.25 0 1 1 -.74 1.3l-5.94-3.32a3.25 3.25 0 1 1 0-4.08l5.94-3.32a3.25 3.25 0 0 1 3.14-4.14z',
);

/** Names of the "mi" set, in the order of the catalogue. */
const materialGlyphs = {
  accessible: drawn.Accessible,
  add: drawn.Plus,
  'account-circle': drawn.Account,
  'camera-alt': drawn.Camera,
  close: drawn.Close,
  'shopping-bag': drawn.Shopping,
  'keyboard-arrow-up': drawn.ChevronUp,
  check: drawn.Check,
  'check-circle-outline': drawn.CircleCheck,
  payment: drawn.PaymentMethods,
  'delivery-dining': drawn.Delivery,
  'drive-eta': drawn.Dealership,
  edit: drawn.Edit,
  'error-outline': drawn.Error,
  error: errorDisc,
  'favorite-outline': drawn.Favourite,
  favorite: drawn.FavouriteFilled,
  forward: drawn.ArrowRight,
  'help-outline': drawn.Help,
  home: drawn.Home,
  'info-outline': drawn.Info,
  info: infoDisc,
  language: drawn.Language,
  laptop: drawn.Laptop,
  list: drawn.List,
  'location-on': drawn.LocationPin,
  lock: drawn.Locked,
  menu: drawn.Menu,
  monitor: drawn.Monitor,
  'more-horiz': drawn.MoreHorizontal,
  'more-vert': drawn.MoreVertical,
  'near-me': drawn.NearMe,
  'navigate-next': drawn.ChevronRight,
  'local-offer': drawn.Offer,
  'qr-code': drawn.QrCode,
  'qr-code-scanner': drawn.QrCode,
  refresh: drawn.Reset,
  remove: drawn.Minus,
  'remove-circle-outline': drawn.CircleRemove,
  restaurant: drawn.Restaurant,
  'keyboard-arrow-down': drawn.ChevronDown,
  search: drawn.Search,
  settings: drawn.Settings,
  'star-border': drawn.Star,
  star: drawn.StarFilled,
  store: drawn.Store,
  phone: drawn.Telephone,
  'access-time': drawn.Time,
  'lock-open': drawn.Unlocked,
  visibility: drawn.VisibilityOn,
  'visibility-off': drawn.VisibilityOff,
  'keyboard-voice': drawn.Voice,
  warning: warningTriangle,
  'wallet-giftcard': drawn.Gift,
} satisfies Record<string, DrawingData>;

const communityGlyphs = {
  'calendar-today': drawn.Calendar,
  'map-outline': drawn.Map,
} satisfies Record<string, DrawingData>;

/**
 * Turns "add" in the set "mi" into "mi:add". `Icon` splits a name at the colon and uses the first
 * two parts, so a glyph's own name must not contain one.
 */
const prefixed = (prefix: string, glyphs: Record<string, DrawingData>) =>
  Object.entries(glyphs).map(([glyph, data]) => [`${prefix}:${glyph}`, data] as const);

/**
 * The order here is the order of `catalogueNames`. The two prefixes keep equal names in the two
 * sets apart.
 */
const catalogue = [...prefixed('mi', materialGlyphs), ...prefixed('mci', communityGlyphs)];

/** The glyphs that a catalogue of icons lists, by full name. */
export const catalogueNames = catalogue.map(([name]) => name);

/** The drawing of each glyph, by full name. */
export const glyphs = new Map(
  [...catalogue, ['mci:share', share] as const].map(([name, data]) => [name, createDrawing(name, data)]),
);
