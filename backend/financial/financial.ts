/*
 * Joins the separate flows into one financial server for the rest of the program. Their endpoints
 * share one handler under `BASE`, their pages become routes of their own, and their seeds run in
 * list order. Switches from all flows are gathered too, so they can be set by name and shown as
 * forms.
 */
import { BadRequest, type Route } from '../servers/httpServer.ts';
import { html } from '../services/pages/page.ts';
import type { World } from '../world/world.ts';
import { flows } from './flows.ts';
import { bankOf } from './frame/bank.ts';
import { requireOneOf } from './frame/fields.ts';
import { BASE, financialHandler } from './frame/server.ts';
import { LARGEST_PHOTO_BYTES } from './members/photoFlow.ts';

const endpoints = flows.flatMap((flow) => flow.endpoints);
const switches = flows.flatMap((flow) => flow.switches ?? []);

export const financialRoutes = (world: World): Route[] => [
  ...flows.flatMap((flow) => flow.pages?.(world) ?? []),
  { path: BASE, largestBody: LARGEST_PHOTO_BYTES, handle: financialHandler(world, endpoints) },
];

export function seedFinancial(world: World): void {
  for (const flow of flows) flow.seed?.(world);
}

/** Takes choices by the names of their switches. */
export function setFinancialSwitches(world: World, choices: Record<string, unknown>): void {
  // Choices are applied one by one, so those before an unknown name or value have already taken
  // effect when the error is thrown.
  for (const [name, choice] of Object.entries(choices)) {
    const known = switches.find((one) => one.name === name);
    if (!known) throw new BadRequest(`The switches are ${switches.map((one) => one.name).join(', ')}.`);
    // The value is turned into text first, so `true` would match a choice spelled "true".
    bankOf(world).switches.set(name, requireOneOf(String(choice), name, known.choices));
  }
}

/** For the control page. */
export const financialSwitchRows = (world: World) =>
  switches.map(
    ({ name, label, choices, read }) => html`<div class="row">
      <span>${label}</span>
      <form method="post" action="/control/financial">
        <select name="${name}" aria-label="${label}">
          ${choices.map((choice) => html`<option ${choice === read(world) && 'selected'}>${choice}</option>`)}
        </select>
        <button>Set</button>
      </form>
    </div>`,
  );
