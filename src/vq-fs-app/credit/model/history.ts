interface Route {
  name: string;
}

/** Moves a route directly below the last one, and removes the first step of a card's replacement. */
export function withRouteUnderLast<Entry extends Route>(routes: readonly Entry[], name: Entry['name']) {
  const earlier = routes.slice(0, -1).filter((route) => route.name !== name);
  const under = routes.find((route) => route.name === name) ?? { name };
  return [...earlier, under, ...routes.slice(-1)].filter((route) => route.name !== 'creditReissueCardStep1');
}
