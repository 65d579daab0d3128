import { globSync, readFileSync } from 'node:fs';
import { EN_TRANSLATIONS } from '../../src/vq-word-challenge-app/src/texts/en.ts';
import { FR_TRANSLATIONS } from '../../src/vq-word-challenge-app/src/texts/fr.ts';

export type Language = 'en' | 'fr';
type Texts = { [name: string]: string | Texts };

const MESSAGES = 'src/core/locale/messages';
/** The flows of the money mini-app that guests come past. */
const MONEY_FLOWS = [
  'accounts',
  'bank-link',
  'cards',
  'components',
  'credit',
  'everyday',
  'funding',
  'home',
  'p2p',
];

/** All that the app says in a language. */
async function readTexts(language: Language): Promise<Texts> {
  const files = [...globSync(`${MESSAGES}/${language}/*.json`), `${MESSAGES}/regions/${language}_CA.json`];
  const flows = MONEY_FLOWS.map((flow) => import(`../../src/vq-fs-app/${flow}/copy/${language}.ts`));
  return {
    host: Object.assign({}, ...files.map((file) => JSON.parse(readFileSync(file, 'utf8')))),
    money: Object.assign({}, ...(await Promise.all(flows)).map((flow) => flow[language])),
    game: { en: EN_TRANSLATIONS, fr: FR_TRANSLATIONS }[language],
  };
}

const pairUp = (english: Texts, french: Texts): [english: string, french: string][] =>
  Object.entries(english).flatMap(([name, text]) =>
    typeof text === 'string' ? [[text, String(french[name])]] : pairUp(text, french[name] as Texts),
  );

const pairs = pairUp(await readTexts('en'), await readTexts('fr'));

const literally = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

const TAG = /<\/?\w+>/g;
const PLACEHOLDER = /\$?\{(?:[^{}]|\{[^{}]*\})*\}/;

/** Anything may stand in a text's placeholders. */
const toSource = (text: string) => text.replace(TAG, '').split(PLACEHOLDER).map(literally).join('.+');

/** Finds texts of the app by English words, and matches them in both languages. A string is a whole text. */
export function orInFrench(english: string | RegExp): RegExp {
  const pattern = typeof english === 'string' ? new RegExp(`^${literally(english)}$`, 'm') : english;
  const { source, flags } = pattern;
  const texts = new Set(pairs.filter(([text]) => pattern.test(text)).flat());
  if (texts.size === 0) {
    if (typeof english === 'string') throw new Error(`The app never says “${english}”`);
    return pattern;
  }
  const [start, end] = [/^\^?/, /(?<!\\)\$$|$/].map((anchor) => anchor.exec(source)?.[0]);
  return new RegExp(`${source}|${start}(?:${[...texts].map(toSource).join('|')})${end}`, flags);
}

/** Whether a screen says these English words, or the same in French. */
export function says(english: string | RegExp) {
  const words = orInFrench(english);
  return (text: string) => words.test(text);
}

/** An amount of money, as either language writes it. */
export function amount(cents: number): RegExp {
  const written = ['en-CA', 'fr-CA'].map((locale) =>
    (cents / 100).toLocaleString(locale, { style: 'currency', currency: 'CAD' }),
  );
  return new RegExp(`(?<![\\d\\u00a0])(?:${written.map(literally).join('|')})`);
}
