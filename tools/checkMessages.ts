/**
 * Holds the message files against each other and against the code: `npm test -- messages`.
 * Ids that are put together or kept in tables have the type `MessageId`, so the type check finds those.
 */
import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { createIntl } from 'react-intl';

type Messages = Record<string, string>;

const FOLDER = 'src/core/locale/messages';
/** Regions in which the app runs: each text of theirs must replace one of the language. */
const OFFERED_REGIONS = ['en_CA', 'fr_CA'];

/**
 * A set, because one unreadable text can be reported twice: once when the languages are compared
 * and again when a region is.
 */
const problems = new Set<string>();
const read = (file: string): Messages => JSON.parse(readFileSync(file, 'utf8'));

/** All texts of a language, joined from its areas. */
function readLanguage(language: string): Messages {
  // The language's module is searched as text, not imported: the area home.json of English counts
  // as taken in if './en/home.json' stands there in single quotes.
  const joined = readFileSync(`${FOLDER}/${language}.ts`, 'utf8');
  const texts: Messages = {};
  const areas: Record<string, string> = {};
  for (const file of globSync(`${FOLDER}/${language}/*.json`).sort()) {
    const area = `${language}/${basename(file)}`;
    if (!joined.includes(`'./${area}'`)) problems.add(`${language}.ts doesn't take in ${area}`);
    for (const [id, text] of Object.entries(read(file))) {
      // An id in two areas is reported, and the text of the later file in sorted order is the one
      // that counts from then on.
      if (areas[id]) problems.add(`"${id}" stands in ${areas[id]} and in ${area}`);
      texts[id] = text;
      areas[id] = area;
    }
  }
  return texts;
}

interface MessagePart {
  type: number;
  value?: unknown;
  options?: Record<string, { value: MessagePart[] }>;
  children?: MessagePart[];
}

const LITERAL = 0;
const POUND_SIGN = 7;
const TAG = 8;

/**
 * Goes down into the branches of plurals and selects and into the contents of tags. "{count,
 * plural, one {# item} other {# items of {name}}}" gives {count} and {name}; the pound sign and
 * plain text give nothing.
 */
function namesIn(parts: MessagePart[]): string[] {
  return parts.flatMap(({ type, value, options = {}, children = [] }) => [
    ...(type === LITERAL || type === POUND_SIGN ? [] : [type === TAG ? `<${value}>` : `{${value}}`]),
    ...Object.values(options).flatMap((option) => namesIn(option.value)),
    ...namesIn(children),
  ]);
}

const { formatters } = createIntl({ locale: 'en' });

/** The values that a text needs from its caller. */
function valuesOf(id: string, text: string): string {
  try {
    const parts = formatters.getMessageFormat(text, 'en').getAst() as MessagePart[];
    // Without repeats and sorted, so translations may use the values in another order or more than
    // once. "no values" is deliberately not empty, since an empty string stands for a text that
    // can't be read.
    return [...new Set(namesIn(parts))].sort().join(' ') || 'no values';
  } catch (error) {
    problems.add(`"${id}" has a text that can't be read (${(error as Error).message}): ${text}`);
    return '';
  }
}

function compareValues(id: string, [name, text]: [string, string], [otherName, otherText]: [string, string]) {
  const [values, otherValues] = [valuesOf(id, text), valuesOf(id, otherText)];
  // An unreadable text has already been reported by valuesOf, so it isn't compared as well.
  if (values && otherValues && values !== otherValues)
    problems.add(`"${id}" takes ${values} in ${name}, but ${otherValues} in ${otherName}`);
}

const english = readLanguage('en');
const french = readLanguage('fr');

for (const [id, text] of Object.entries(english)) {
  if (id in french) compareValues(id, ['English', text], ['French', french[id]]);
  else problems.add(`"${id}" has no French text`);
}
for (const id of Object.keys(french)) if (!(id in english)) problems.add(`"${id}" has no English text`);

for (const file of globSync(`${FOLDER}/regions/*.json`).sort()) {
  const region = basename(file, '.json');
  // The first two letters choose the language: "fr_CA" is held against French. For a language
  // other than these two, nothing is compared.
  const language = { en: english, fr: french }[region.slice(0, 2)] ?? {};
  for (const [id, text] of Object.entries(read(file))) {
    if (id in language) compareValues(id, [region, text], ['its language', language[id]]);
    else if (OFFERED_REGIONS.includes(region)) problems.add(`"${id}" of ${region} replaces no text`);
  }
}

/**
 * Finds only ids written out in quotes. The dollar sign is excluded, so a template that puts an id
 * together doesn't match.
 */
const ASKED_IDS = [
  /formatMessage\(\s*\{\s*id:\s*(['"`])(?<id>[^'"`$]+)\1/g,
  /<FormattedMessage\s[^>]*?\bid=\{?(['"`])(?<id>[^'"`$]+)\1/g,
];

for (const file of globSync('src/**/*.{ts,tsx}')) {
  const code = readFileSync(file, 'utf8');
  const lineOf = (index: number) => `${file}:${code.slice(0, index).split('\n').length}`;
  for (const { index, groups } of ASKED_IDS.flatMap((pattern) => [...code.matchAll(pattern)])) {
    const id = groups?.id ?? '';
    // English alone is enough here, as an id without a French text has been reported above.
    if (!(id in english)) problems.add(`${lineOf(index)} asks for "${id}", which has no text`);
  }
  for (const { index } of code.matchAll(/\bas MessageId\b/g))
    problems.add(`${lineOf(index)} forces a text to be a MessageId, which hides missing texts`);
}

for (const problem of problems) console.error(problem);
console.log(`${Object.keys(english).length} messages, ${problems.size} problems`);
// Sets the code without ending the process, so output still being written isn't cut off.
process.exitCode = problems.size > 0 ? 1 : 0;
