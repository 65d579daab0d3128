/*
 * Gives the kit's Box a module of its own to import.
 */
import { kit } from '../../../kit';

export const { Box } = kit;
