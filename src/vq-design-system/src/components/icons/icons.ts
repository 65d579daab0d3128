/*
 * Joins the tables of drawings and offers a component for each key. The everyday icons are taken
 * ready-made from their own module, so both maps share the same components, and only the remaining
 * drawings are turned into icons here.
 */
import { createLineIcons } from './createLineIcon';
import { accessibleToDelivery } from './drawings/accessibleToDelivery';
import { dentistToExpand } from './drawings/dentistToExpand';
import { everyday } from './drawings/everyday';
import { exploreToGroceries } from './drawings/exploreToGroceries';
import { gymToLegal } from './drawings/gymToLegal';
import { listToNotification } from './drawings/listToNotification';
import { offerToReset } from './drawings/offerToReset';
import { restaurantToStarFilled } from './drawings/restaurantToStarFilled';
import { starToYoga } from './drawings/starToYoga';
import { EverydayIcons } from './everydayIcons';

const otherDrawings = {
  ...accessibleToDelivery,
  ...dentistToExpand,
  ...exploreToGroceries,
  ...gymToLegal,
  ...listToNotification,
  ...offerToReset,
  ...restaurantToStarFilled,
  ...starToYoga,
};

/**
 * The everyday table comes first here and in `Icons`, so a key found in both would resolve to the
 * other table's drawing in either map.
 */
export const lineDrawings = { ...everyday, ...otherDrawings };

export type IconKey = keyof typeof lineDrawings;

/** Data names these keys too: they stay as they are. */
export const Icons = { ...EverydayIcons, ...createLineIcons(otherDrawings) };
