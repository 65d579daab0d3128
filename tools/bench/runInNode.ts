// Bundles a benchmark of this folder for production and runs it: `npm run bench:api`.
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { buildPage } from './builds.ts';

const [file = ''] = process.argv.slice(2);
execFileSync(process.execPath, [join(buildPage(file), 'bundle.js')], { stdio: 'inherit', timeout: 120_000 });
