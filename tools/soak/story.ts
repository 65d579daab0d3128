import { appendFileSync } from 'node:fs';

export type Check =
  | 'doubled or lost'
  | 'success shown for a failure'
  | 'failure shown for a success'
  | 'no way on'
  | 'another guest’s data'
  | 'secret';

/** What happened on one journey, and what was wrong with it. */
export function createStory(file: string) {
  const start = Date.now();
  const traits = new Set<string>();
  const disturbances = new Set<string>();
  const findings = new Map<Check, string>();

  function tell(line: string) {
    appendFileSync(file, `${((Date.now() - start) / 1000).toFixed(1).padStart(6)}  ${line}\n`);
  }
  return {
    /** The variant of the errand, such as "delivery". */
    traits,
    /** Only the disturbances that have happened. A planned request may never be sent. */
    disturbances,
    findings,
    tell,
    mark(trait: string) {
      traits.add(trait);
      tell(`* ${trait}`);
    },
    disturb(name: string, detail = '') {
      disturbances.add(name);
      tell(`! ${name} ${detail}`);
    },
    find(check: Check, detail: string) {
      if (findings.has(check)) return;
      findings.set(check, detail);
      tell(`FOUND ${check}: ${detail}`);
    },
  };
}

export type Story = ReturnType<typeof createStory>;
