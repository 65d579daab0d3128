import { createLineIcon } from './createLineIcon';
import type { LineDrawing } from './drawing';
import { accessibleToDelivery } from './drawings/accessibleToDelivery';
import { dentistToExpand } from './drawings/dentistToExpand';
import { exploreToGroceries } from './drawings/exploreToGroceries';
import { gymToLegal } from './drawings/gymToLegal';
import { listToNotification } from './drawings/listToNotification';
import { offerToReset } from './drawings/offerToReset';
import { restaurantToStarFilled } from './drawings/restaurantToStarFilled';
import { starToYoga } from './drawings/starToYoga';

export const lineDrawings = {
  ...accessibleToDelivery,
  ...dentistToExpand,
  ...exploreToGroceries,
  ...gymToLegal,
  ...listToNotification,
  ...offerToReset,
  ...restaurantToStarFilled,
  ...starToYoga,
} satisfies Record<string, LineDrawing>;

export type IconKey = keyof typeof lineDrawings;

/** Data names these keys too: they stay as they are. */
export const Icons = Object.fromEntries(
  Object.entries(lineDrawings).map(([key, drawing]) => [key, createLineIcon(key, drawing)]),
) as Record<IconKey, ReturnType<typeof createLineIcon>>;
