/*
 * Computes weather from the hour and the coordinates alone, so the same hour and place give the
 * same answer and nothing is stored. A request must first carry a signed-in guest's token, then
 * match the path pattern. After that one function builds each hourly record, both for the current
 * conditions and for the days. The query decides only units and language.
 */
import { disturbed } from '../servers/disturbed.ts';
import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';

const HOUR_S = 3600;

const SKIES = [
  { icon: 'clear-#', en: 'Clear', fr: 'Dégagé' },
  { icon: 'partly-cloudy-#', en: 'Partly cloudy', fr: 'Partiellement nuageux' },
  { icon: 'cloudy', en: 'Overcast', fr: 'Couvert' },
  { icon: 'showers-#', en: 'Showers', fr: 'Averses' },
  { icon: 'partly-cloudy-#', en: 'Partly cloudy', fr: 'Partiellement nuageux' },
] as const;

/** Colder to the north and warmest at three in the afternoon, under a sky that changes every third hour. */
function weatherAt(epochHour: number, lat: number, lng: number, query: URLSearchParams) {
  // Local solar hour, 15 degrees of longitude to the hour: epoch hour 480000 at longitude -75
  // gives 19. Adding 24 keeps a negative remainder in range.
  const hour = (((epochHour + lng / 15) % 24) + 24) % 24;
  const celsius = 46 - 0.7 * lat + 5 * Math.cos(((hour - 15) / 12) * Math.PI);
  const sky = SKIES[Math.floor(epochHour / 3 + Math.abs(lat)) % SKIES.length] ?? SKIES[0];
  return {
    datetimeEpoch: epochHour * HOUR_S,
    icon: sky.icon.replace('#', hour >= 6 && hour < 20 ? 'day' : 'night'),
    temp: Number((query.get('unitGroup') === 'us' ? celsius * 1.8 + 32 : celsius).toFixed(1)),
    conditions: query.get('lang') === 'fr' ? sky.fr : sky.en,
  };
}

/** The chain's weather endpoint: for signed-in guests, and for places given as coordinates. */
export function weatherRoutes(world: World): Route[] {
  function answer(request: Request) {
    const token = request.headers.get('authorization')?.replace('Bearer ', '');
    if (!world.userPools.host.userOf(token)) return json({ message: 'Unauthorized' }, 401);
    const { pathname, searchParams } = new URL(request.url);
    // "today" leaves the default of 0, and a failed match leaves lat undefined.
    const [, lat, lng, days = '0'] =
      /^\/weather\/(-?[\d.]+)(?:,|%2C)(-?[\d.]+)\/(?:today|next(\d)days)\/$/.exec(pathname) ?? [];
    if (!lat) return json({ message: 'Unknown place' }, 400);

    const thisHour = Math.floor(Date.now() / 1000 / HOUR_S);
    const after = (hours: number) => weatherAt(thisHour + hours, Number(lat), Number(lng), searchParams);
    // Days are blocks of 24 hours from the current hour, not from midnight.
    const dayOf = (day: number) => ({
      hours: Array.from({ length: 24 }, (_, hour) => after(day * 24 + hour)),
    });
    // Today is included, so next7days yields eight days.
    return json({
      currentConditions: after(0),
      days: Array.from({ length: Number(days) + 1 }, (_, day) => dayOf(day)),
    });
  }
  return [{ path: '/weather', handle: disturbed(world, 'weather', answer) }];
}
