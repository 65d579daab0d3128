/*
 * Paints the miniature map on a canvas for one camera position. A call sets up the canvas, finds
 * the towns in view and paints in layers: open country, towns, water and highways, then names, so
 * that later layers cover earlier ones. The steps share a scene whose pen works in points from the
 * middle of the view, except within a town, where it is turned and scaled to that town's metres.
 * Parks, lots and gaps come from chance seeded with positions, so each redraw gives the same
 * picture.
 */
import type { MapCamera } from '../mapTypes';
import { highways, islands, lakes, rivers } from './landscape';
import { type Point, pointsPerMeter, type Size, toScreen } from './projection';
import { chance, type GridLine, getStreetGrid } from './streetGrid';
import { type Place, placeInTown, type Town, towns } from './townPlan';

export const dayColors = {
  country: '#E6EAD5',
  town: '#F3EDE2',
  building: '#E8DFD0',
  park: '#CFE3BC',
  water: '#B3D6E0',
  street: '#FFFFFF',
  curb: '#E0D5C4',
  highway: '#F8D68F',
  highwayCurb: '#E5B962',
  label: '#755E5C',
  parkLabel: '#466B3A',
  townLabel: '#3F2021',
};

/**
 * The type ties both palettes to the same keys, so a colour added by day must be added here too.
 */
export const nightColors: typeof dayColors = {
  country: '#20241B',
  town: '#261D1A',
  building: '#2F2420',
  park: '#26382A',
  water: '#17323B',
  street: '#483933',
  curb: '#1B1211',
  highway: '#7A5F32',
  highwayCurb: '#3E2F17',
  label: '#BEADA5',
  parkLabel: '#93BD8C',
  townLabel: '#FAF3EA',
};

/** From which level on each is drawn. */
const SHOWN_FROM = { mainStreets: 10, sideStreets: 12.8, names: 13, buildings: 15 };
/**
 * Only a target: the step is rounded to a power of two in metres, so repeats lie about 240 to 480
 * points apart.
 */
const NAME_EVERY_POINTS = 340;
const PARK_SHARE = 0.035;
const GAP_SHARE = 0.16;

interface Scene {
  pen: CanvasRenderingContext2D;
  camera: MapCamera;
  size: Size;
  colors: typeof dayColors;
}

/** A town with what is in view of it, measured in its own metres. */
interface TownView {
  town: Town;
  scale: number;
  /**
   * Ascending and without holes, since the sorted grid is cut only at its ends. Neighbours here
   * are therefore neighbours in the town.
   */
  streets: GridLine[];
  avenues: GridLine[];
}

const project = ([lat, lng]: Place, { camera }: Scene) => toScreen({ lat, lng }, camera);

/** Rounds each corner a little, so that few points make a shore or a river. */
function trace(places: Place[], scene: Scene) {
  const { pen } = scene;
  const points = places.map((place) => project(place, scene));
  // How far from a corner its curve begins, in points: 900 metres, or 18 kilometres below level 9.
  const reach =
    900 * pointsPerMeter(scene.camera.center.lat, scene.camera.zoom) * (scene.camera.zoom < 9 ? 20 : 1);
  const toward = (from: Point, to: Point = from) => {
    // At most half a side, so that the curves of two close corners meet but don't overlap. An end
    // of the line has no neighbour: `to` falls back to `from`, and the line begins or stops on the
    // place itself.
    const share = Math.min(reach / (Math.hypot(to.x - from.x, to.y - from.y) || 1), 0.5);
    return [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share] as const;
  };
  pen.beginPath();
  points.forEach((point, index) => {
    pen.lineTo(...toward(point, points[index - 1]));
    pen.quadraticCurveTo(point.x, point.y, ...toward(point, points[index + 1]));
  });
}

function stroke({ pen }: Scene, color: string, width: number) {
  pen.strokeStyle = color;
  pen.lineWidth = width;
  pen.stroke();
}

function fill({ pen }: Scene, color: string) {
  pen.fillStyle = color;
  pen.fill();
}

function viewTown(town: Town, scene: Scene): TownView | undefined {
  const scale = pointsPerMeter(town.center[0], scene.camera.zoom);
  const { x, y } = project(town.center, scene);
  // Half the diagonal in metres plus a margin, which covers the view however the town is turned.
  // 600 by 800 points at 0.5 points per metre give 1000 + 250 metres.
  const reach = Math.hypot(scene.size.width, scene.size.height) / 2 / scale + 250;
  // The outline bulges to at most 1.16 times the radius, so 1.2 keeps each town that still shows.
  if (Math.hypot(x, y) / scale > reach + town.radius * 1.2) return undefined;
  const angle = (town.turn * Math.PI) / 180;
  // The middle of the view in the town's own metres. Seen from the town's centre it lies at (-x,
  // -y), with y running down the screen, and the town's turn is undone.
  const east = (y * Math.sin(angle) - x * Math.cos(angle)) / scale;
  const north = (x * Math.sin(angle) + y * Math.cos(angle)) / scale;
  const { streets, avenues } = getStreetGrid(town);
  return {
    town,
    scale,
    streets: streets.filter(({ at }) => Math.abs(at - north) < reach),
    avenues: avenues.filter(({ at }) => Math.abs(at - east) < reach),
  };
}

function forEachBlock(
  { streets, avenues }: TownView,
  visit: (west: GridLine, south: GridLine, east: GridLine, north: GridLine) => void,
) {
  // Without the first line the index lags by one: in column 0, `east` is the second avenue and
  // avenues[0] the one before it. Fewer than two lines either way make no block.
  avenues.slice(1).forEach((east, column) => {
    streets.slice(1).forEach((north, row) => {
      visit(avenues[column] as GridLine, streets[row] as GridLine, east, north);
    });
  });
}

function drawBlocks(view: TownView, scene: Scene) {
  const { pen, colors, camera } = scene;
  forEachBlock(view, ({ at: x }, { at: y }, east, north) => {
    const [width, depth] = [east.at - x, north.at - y];
    // Seeded with the block's south-western corner, so a park stays a park whatever part of the
    // town is in view.
    const isPark = chance(x, y) < PARK_SHARE;
    pen.fillStyle = isPark ? colors.park : colors.building;
    if (isPark) pen.fillRect(x, y, width, depth);
    if (isPark || camera.zoom < SHOWN_FROM.buildings) return;
    for (const row of [0, 1]) {
      // Two to five lots, since chance stays below 1.
      const lots = 2 + Math.floor(chance(x, y, row) * 4);
      const lotWidth = (width - 26) / lots;
      for (let lot = 0; lot < lots; lot += 1) {
        const length = (depth / 2 - 17) * (0.55 + 0.45 * chance(x, y, row, lot));
        // Keeps 15 metres free along the streets. In a block 190 wide with 3 lots, each lot takes
        // 54.7 and its building 50.7, so the last one ends at 175. The lengths leave at least 4
        // metres between the two rows.
        pen.fillRect(x + 15 + lot * lotWidth, row ? y + depth - 15 - length : y + 15, lotWidth - 4, length);
      }
    }
  });
}

function drawSideStreets(view: TownView, scene: Scene) {
  const { pen } = scene;
  pen.beginPath();
  forEachBlock(view, (west, south, east, north) => {
    // Each block draws only its southern and western edge, so a shared edge is decided once. About
    // one in six is left out, which joins blocks.
    if (chance(south.at, west.at, 1) > GAP_SHARE) {
      pen.moveTo(west.at, south.at);
      pen.lineTo(east.at, south.at);
    }
    if (chance(south.at, west.at, 2) > GAP_SHARE) {
      pen.moveTo(west.at, south.at);
      pen.lineTo(west.at, north.at);
    }
  });
  // The pen works in metres here: 9 metres, but at least one point on the screen.
  stroke(scene, scene.colors.street, Math.max(9, 1 / view.scale));
}

function drawMainStreets({ town, scale, streets, avenues }: TownView, scene: Scene) {
  const { pen, colors, camera } = scene;
  // Beyond the outline on both sides; the clip in drawTown trims the ends.
  const far = town.radius * 1.2;
  pen.beginPath();
  for (const { at } of streets.filter(({ isMain }) => isMain)) {
    pen.moveTo(-far, at);
    pen.lineTo(far, at);
  }
  for (const { at } of avenues.filter(({ isMain }) => isMain)) {
    pen.moveTo(at, -far);
    pen.lineTo(at, far);
  }
  // Metres again. At level 12 the street is at least (12 - 9.5) * 0.8 = 2 points wide, divided by
  // the scale.
  const width = Math.max(20, ((camera.zoom - 9.5) * 0.8) / scale);
  // Same path, slightly wider and painted first, so 0.75 points of curb stay visible on either
  // side.
  stroke(scene, colors.curb, width + 1.5 / scale);
  stroke(scene, colors.street, width);
}

function drawTown(view: TownView, scene: Scene) {
  const { pen, colors, camera } = scene;
  const { town, scale } = view;
  const { x, y } = project(town.center, scene);
  pen.save();
  pen.translate(x, y);
  // From here one unit is a metre and y points north. The flip also makes the positive turn below
  // run counterclockwise.
  pen.scale(scale, -scale);
  pen.rotate((town.turn * Math.PI) / 180);

  pen.beginPath();
  for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 32) {
    // Two waves bend the circle to between 0.84 and 1.16 times the radius. Both fit a whole number
    // of times into the round, so the outline closes smoothly.
    const radius = town.radius * (1 + 0.1 * Math.sin(3 * angle + town.turn) + 0.06 * Math.sin(7 * angle));
    pen.lineTo(radius * Math.cos(angle), radius * Math.sin(angle));
  }
  fill(scene, colors.town);
  // Takes the path just filled, and has to come before the blocks and streets, which run past the
  // outline. The restore at the end lifts it.
  pen.clip();

  if (camera.zoom >= SHOWN_FROM.sideStreets) {
    drawBlocks(view, scene);
    drawSideStreets(view, scene);
  }
  // After the side streets, to cover those that cross a park, and before the main streets, which
  // stay on top.
  pen.fillStyle = colors.park;
  for (const [west, south, east, north] of Object.values(town.parks ?? {})) {
    pen.fillRect(west, south, east - west, north - south);
  }
  if (camera.zoom >= SHOWN_FROM.mainStreets) drawMainStreets(view, scene);
  pen.restore();
}

function drawWaterAndHighways(scene: Scene) {
  const { colors, camera } = scene;
  const scale = pointsPerMeter(camera.center.lat, camera.zoom);
  for (const { course, width } of rivers) {
    trace(course, scene);
    // Narrow rivers get green banks, six times as wide as the water that is painted over them.
    if (width < 100) stroke(scene, colors.park, width * 6 * scale);
    stroke(scene, colors.water, Math.max(width * scale, width < 100 ? 0.2 : 2));
  }
  // Islands come second because they lie on the water of the lakes.
  for (const [shores, color] of [
    [lakes, colors.water],
    [islands, colors.park],
  ] as const) {
    for (const shore of shores) {
      trace(shore, scene);
      fill(scene, color);
    }
  }
  const width = Math.max(28 * scale, camera.zoom / 4);
  for (const course of highways) {
    trace(course, scene);
    stroke(scene, colors.highwayCurb, width + 1.5);
    stroke(scene, colors.highway, width);
  }
}

/** Writes names, and leaves out those that would lie on another or in a lake. */
function createLettering(scene: Scene) {
  const { pen, size, colors } = scene;
  // Points along the names written so far. The first name to claim a spot keeps it, so the order
  // of calls decides which names win.
  const taken: Point[] = [];
  const shores = lakes.map((shore) => {
    const path = new Path2D();
    for (const { x, y } of shore.map((place) => project(place, scene))) path.lineTo(x, y);
    return path;
  });
  const isInLake = (point: Point) => {
    // isPointInPath applies the transform to the path but not to the point, so the point is
    // converted to canvas pixels first. At density 2 on a canvas 800 pixels wide, x = 10 becomes
    // 420.
    const { x, y } = pen.getTransform().transformPoint(point);
    return shores.some((shore) => pen.isPointInPath(shore, x, y));
  };

  return (
    text: string,
    place: Place,
    { font, color, degrees = 0 }: { font: string; color: string; degrees?: number },
  ) => {
    const { x, y } = project(place, scene);
    if (Math.abs(x) > size.width / 2 + 60 || Math.abs(y) > size.height / 2 + 60) return;
    // The family is read from the canvas's inline style, which has to be set before drawing.
    pen.font = `${font} ${pen.canvas.style.fontFamily}`;
    // Brings the angle into -90 up to but not including 90, so that no name stands on its head:
    // 105.7 becomes -74.3. The sign flips below because the canvas turns clockwise.
    const upright = ((((degrees + 90) % 180) + 180) % 180) - 90;
    const angle = (-upright * Math.PI) / 180;
    const { width } = pen.measureText(text);
    // Spots at most 10 points apart stand for the whole name: a width of 95 gives 10 steps and 11
    // spots.
    const steps = Math.ceil(width / 10);
    const spots = Array.from({ length: steps + 1 }, (_, step) => (step / steps - 0.5) * width).map(
      (along) => ({
        x: x + along * Math.cos(angle),
        y: y + along * Math.sin(angle),
      }),
    );
    const isCrowded = spots.some((spot) =>
      taken.some((other) => Math.hypot(spot.x - other.x, spot.y - other.y) < 15),
    );
    // Returns before the spots are claimed, so a name left out doesn't block others.
    if (isCrowded || isInLake({ x, y })) return;
    taken.push(...spots);
    pen.save();
    pen.translate(x, y);
    pen.rotate(angle);
    // A halo in the town's colour, painted before the letters so that it doesn't eat into them.
    pen.strokeStyle = colors.town;
    pen.lineWidth = 3;
    pen.strokeText(text, 0, 0);
    pen.fillStyle = color;
    pen.fillText(text, 0, 0);
    pen.restore();
  };
}

type Write = ReturnType<typeof createLettering>;

/** Repeats the names of parallel streets along them. The streets that cross them tell how far they reach. */
function writeStreetNames(write: Write, view: TownView, isAvenue: boolean, color: string) {
  const { town, scale, streets, avenues } = view;
  const [lines, across] = isAvenue ? [avenues, streets] : [streets, avenues];
  const [from, to] = [across[0]?.at ?? 0, across.at(-1)?.at ?? 0];
  const look = { font: '12px', color, degrees: town.turn + (isAvenue ? 90 : 0) };
  // The distance between names only changes by factors of two, so that they stay in place while the map moves.
  const step = 2 ** Math.round(Math.log2(NAME_EVERY_POINTS / scale));
  for (const { name, at } of lines) {
    if (!name) continue;
    // Counts in whole steps from the centre, not from the edge of the view, so panning doesn't
    // shift the names. The share from chance staggers parallel streets.
    for (let along = (Math.floor(from / step) + chance(at)) * step; along < to; along += step) {
      // 0.84 is the outline's narrowest share of the radius, so the middle of a name stays within
      // the town.
      if (Math.hypot(at, along) > town.radius * 0.84) continue;
      const place = isAvenue ? placeInTown(town, at, along) : placeInTown(town, along, at);
      write(name.replace(/ (West|Ouest|Est)$/, ''), place, look);
    }
  }
}

function drawNames(views: TownView[], scene: Scene) {
  const { colors, camera } = scene;
  const write = createLettering(scene);
  if (camera.zoom < SHOWN_FROM.names) {
    for (const { town } of views) write(town.name, town.center, { font: '17px', color: colors.townLabel });
    return;
  }
  for (const view of views) {
    const { town } = view;
    // Parks come before streets, and streets before avenues, because earlier names keep their
    // spot.
    for (const [name, [west, south, east, north]] of Object.entries(town.parks ?? {})) {
      const middle = placeInTown(town, (west + east) / 2, (south + north) / 2);
      write(name, middle, { font: 'italic 12px', color: colors.parkLabel });
    }
    writeStreetNames(write, view, false, colors.label);
    writeStreetNames(write, view, true, colors.label);
  }
}

export function drawMap(canvas: HTMLCanvasElement, camera: MapCamera, size: Size, colors: Scene['colors']) {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const density = window.devicePixelRatio;
  const [width, height] = [Math.round(size.width * density), Math.round(size.height * density)];
  // Assigning a canvas size clears it and resets the pen, so it happens only on a change, and the
  // pen is set up afterwards.
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
  // Puts the origin in the middle and makes one unit a point, as toScreen expects.
  pen.setTransform(density, 0, 0, density, width / 2, height / 2);
  Object.assign(pen, { lineCap: 'round', lineJoin: 'round', textAlign: 'center', textBaseline: 'middle' });
  pen.fillStyle = colors.country;
  pen.fillRect(-size.width, -size.height, size.width * 2, size.height * 2);

  const scene = { pen, camera, size, colors };
  const views = towns.flatMap((town) => viewTown(town, scene) ?? []);
  for (const view of views) drawTown(view, scene);
  drawWaterAndHighways(scene);
  drawNames(views, scene);
}
