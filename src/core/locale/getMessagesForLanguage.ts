import { defaultLogger } from '../logging/defaultLogger';

export type Messages = Record<string, string>;
type Load = () => Promise<{ default: Messages }>;

/** The texts of each language, and over them what a region words differently. */
const files: Record<string, Load | undefined> = {
  en: () => import('./messages/en'),
  en_US: () => import('./messages/en'),
  fr: () => import('./messages/fr'),
  de: () => import('./messages/de.json'),
  it: () => import('./messages/it.json'),
  en_CA: () => import('./messages/regions/en_CA.json'),
  en_CH: () => import('./messages/regions/en_CH.json'),
  en_GB: () => import('./messages/regions/en_GB.json'),
  en_ZA: () => import('./messages/regions/en_ZA.json'),
  fr_CA: () => import('./messages/regions/fr_CA.json'),
  fr_CH: () => import('./messages/regions/fr_CH.json'),
  it_CH: () => import('./messages/regions/it_CH.json'),
  de_CH: () => import('./messages/regions/de_CH.json'),
  de_DE: () => import('./messages/regions/de_DE.json'),
};

async function loadFile(key: string): Promise<Messages> {
  try {
    const load = files[key];
    if (!load) throw new Error(`There is no message file ${key}`);
    return (await load()).default;
  } catch (error) {
    defaultLogger.warn(error as Error);
    return {};
  }
}

const arrived = new Map<string, Messages>();

/** The texts if they are loaded already, else undefined. */
export const peekMessages = (language: string, region: string) => arrived.get(`${language}_${region}`);

async function loadMessages(language: string, region: string): Promise<Messages> {
  const [general, regional] = await Promise.all([loadFile(language), loadFile(`${language}_${region}`)]);
  const messages = { ...general, ...regional };
  arrived.set(`${language}_${region}`, messages);
  return messages;
}

const loaded = new Map<string, Promise<Messages>>();

/** All texts of a language as a region words them. Never fails: what can't be loaded is logged and left out. */
export function getMessagesForLanguage(language: string, region: string): Promise<Messages> {
  const key = `${language}_${region}`;
  const messages = loaded.get(key) ?? loadMessages(language, region);
  loaded.set(key, messages);
  return messages;
}
