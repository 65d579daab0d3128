/** Fails on components and hooks that the React Compiler can't memoise: they would redraw without need. */
import { globSync, readFileSync } from 'node:fs';
import { transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';

const holdsReact = (file: string, code: string) => file.endsWith('.tsx') || /\buse([A-Z]\w*)?\(/.test(code);

/** Why the compiler left a function alone, unless the function asks for it. */
function findProblem(event: LoggerEvent, code: string) {
  if (event.kind !== 'CompileError' && event.kind !== 'PipelineError') return undefined;
  const { start, end } = event.fnLoc ?? {};
  if (code.slice(start?.index, end?.index).includes("'use no memo';")) return undefined;
  return event.kind === 'CompileError' ? String(event.detail) : event.data;
}

for (const file of globSync('src/**/*.{ts,tsx}')) {
  const code = readFileSync(file, 'utf8');
  if (/\.test\.|\/generated\//.test(file) || !holdsReact(file, code)) continue;
  const logEvent = (_: string | null, event: LoggerEvent) => {
    const problem = findProblem(event, code);
    if (!problem) return;
    console.log(`${file}: ${problem}`);
    process.exitCode = 1;
  };
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { logger: { logEvent } }]],
  });
}
