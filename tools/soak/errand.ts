import type { ElementHandle, Page } from '@playwright/test';
import { SEEDED_PASSWORD } from '../../backend/financial/members/seededGuests.ts';
import type { Backend } from '../../backend/start.ts';
import type { Random } from '../levels/random.ts';
import { button, byId, type Sight } from './screen.ts';
import type { Story } from './story.ts';
import { type Language, says } from './words.ts';

/** Something that the guest does on seeing `on`. */
export interface Move {
  on: Sight;
  /** A further condition, given the screen's text. */
  when?: (text: string) => boolean;
  /** Runs instead of a press on `on`. Never done twice, unlike a press. */
  act?: (target: ElementHandle) => Promise<unknown>;
  /** Called once it has been done. */
  after?: () => void;
}

export interface Script {
  /** Where the app opens, also after a restart. */
  entry: string;
  /** The guest makes the first that the screen allows. */
  moves: Move[];
  /** Whether the screen, with this text, tells the guest that the errand is done. */
  showsSuccess: (text: string) => boolean;
  /** Words that tell the guest that it has failed, without a doubt. */
  failure?: RegExp;
  /** Whether the servers have carried it out. */
  isBooked: () => boolean;
  /** If success on the screen isn't enough for the guest to leave, tells when they may. */
  isOver?: (text: string) => Promise<boolean> | boolean;
  /** Sees every screen. */
  watch?: (text: string) => void;
  /** Compared at the end: what the servers have stored, and what is expected. */
  books: () => Record<string, [found: unknown, expected: unknown]>;
  secrets?: string[];
}

interface Scene {
  page: Page;
  backend: Backend;
  random: Random;
  story: Story;
  language: Language;
}

export interface Errand {
  /**
   * Parts of the names of the errand's most important requests. One that is listed twice is disturbed twice as often.
   */
  keyRequests: string[];
  /** About how many moves it takes undisturbed. */
  length: number;
  /** Prepares page and servers before the disturbances begin. */
  prepare: (scene: Scene) => Promise<Script>;
}

/** On any errand, a guest first gets these out of the way: an error's dialog, and the sheet about the connection. */
export const CLEAR_THE_VIEW: Move[] = [
  { on: byId('error-dialog-confirm-btn') },
  { on: button('Okay'), when: says('We can’t place your order yet') },
  { on: button('Dismiss'), when: says('You’re back online.') },
];

/** At the door of the financial services. */
export const ENTER_PASSWORD: Move[] = [
  { on: byId('PasswordInput', '[value=""]'), act: (field) => field.fill(SEEDED_PASSWORD) },
  { on: byId('PasswordInput'), act: (field) => field.press('Enter', { timeout: 1000 }) },
];

export const TRY_AGAIN: Move = { on: button(/^(Try again|Retry|Refresh)$/i) };
