import type { World } from '../../world/world.ts';
import { bankOf } from './bank.ts';

/** An outcome that the control page and tests choose. */
export interface Switch<Choice extends string = string> {
  name: string;
  label: string;
  /** The first holds until another is chosen. */
  choices: readonly Choice[];
  read(world: World): Choice;
}

export const defineSwitch = <const Choice extends string>(
  name: string,
  label: string,
  choices: readonly Choice[],
): Switch<Choice> => ({
  name,
  label,
  choices,
  read: (world) => (bankOf(world).switches.get(name) as Choice | undefined) ?? choices[0],
});
