/*
 * Sends the app's named operations to a running backend and expects an answer without errors or
 * empty root fields. The operations and their examples are loaded while the module is evaluated,
 * because the loops below register one test for each name. A test takes the usual variables, lays
 * the operation's example over them and keeps what the document declares. All tests share one
 * backend, whose world is reset before each of them.
 */
import { readdirSync } from 'node:fs';
import { after, before, beforeEach, describe, it } from 'node:test';
import { expect } from 'expect';
import { type DocumentNode, getOperationAST, print } from 'graphql';
import AllItemsQuery from '../src/api/content/allItems.ts';
import { localizeDocument } from '../src/api/content-system/localizeDocument.ts';
import { type Examples, email, usualContentValues, usualValues, type Values } from './examples/town.ts';
import { postJson } from './servers/postJson.ts';
import { type Backend, startBackend } from './start.ts';

// Whatever the app may ask, once: a new operation needs its example in `examples/topics/`,
// and something to find in the seed.

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.world.reset());
after(() => backend.stop());

type Server = 'main' | 'gateway' | 'content';

async function readDocuments(server: Server): Promise<Map<string, DocumentNode>> {
  const folder = new URL(`../src/api/${server}/generated/`, import.meta.url);
  // The generated folders also hold hook and schema modules, which are skipped by file name.
  const files = readdirSync(folder).filter((name) => !/hooks|schema/.test(name));
  const modules = await Promise.all(files.map((name) => import(new URL(name, folder).href)));
  const documents = modules.flatMap((module): DocumentNode[] => Object.values(module));
  // A document without a single operation, such as a bare fragment, gets the name '' here and is
  // dropped below. Two operations with the same name would leave only the later one in the map.
  const named = documents.map(
    (document) => [getOperationAST(document)?.name?.value ?? '', document] as const,
  );
  return new Map(named.filter(([name]) => name));
}

const documents = {
  main: await readDocuments('main'),
  gateway: await readDocuments('gateway'),
  content: (await readDocuments('content')).set('allItems', AllItemsQuery),
};

/** Of all the values, those that the document declares. */
function pickVariables(document: DocumentNode, values: Values): Values {
  // A declared variable that has no value becomes `undefined`, which JSON leaves out, so the
  // server sees it as not given.
  const declared = getOperationAST(document)?.variableDefinitions ?? [];
  return Object.fromEntries(declared.map(({ variable: { name } }) => [name.value, values[name.value]]));
}

async function read(answer: Response): Promise<Values> {
  const { data, errors } = (await answer.json()) as { data: Values; errors?: unknown };
  // Even an empty `errors` list fails here: the field has to be absent.
  expect(errors).toBeUndefined();
  return data;
}

/**
 * Looks through nested objects and lists: `[]`, `{}` and `{ a: [null] }` are empty, while `0`,
 * `false` and '' count as content.
 */
const isEmpty = (value: unknown): boolean =>
  value === null || (typeof value === 'object' && Object.values(value as object).every(isEmpty));

const emptyFields = (data: Values) => Object.keys(data).filter((field) => isEmpty(data[field]));

const topicFolder = new URL('examples/topics/', import.meta.url);
const topics: Examples[] = await Promise.all(
  readdirSync(topicFolder).map(async (name) => (await import(new URL(name, topicFolder).href)).examples),
);
/**
 * Main and gateway examples share one map, so an operation that runs on both servers uses the same
 * example. If two topics name the same operation, the later file wins.
 */
const apiExamples = new Map(topics.flatMap(({ api = {} }) => Object.entries(api)));
const contentExamples = new Map(topics.flatMap(({ content = {} }) => Object.entries(content)));
const unwritten = topics.flatMap((topic) => topic.unwritten ?? []);

/**
 * Goes through the whole challenge again for each request, so no token is kept across a reset of
 * the world.
 */
function signIn(): string {
  const { host } = backend.world.userPools;
  return host.answerChallenge(host.startChallenge(email), email, host.issueSignInToken(email)).idToken;
}

const mayGoToGateway = (document: DocumentNode) =>
  getOperationAST(document)?.directives?.some(({ name }) => name.value === 'gateway');

// A flag sends these of the main API's operations to the gateway instead.
for (const [name, document] of documents.main)
  if (mayGoToGateway(document)) documents.gateway.set(name, document);

async function ask(server: 'main' | 'gateway', name: string, values: Values = {}): Promise<Values> {
  const document = documents[server].get(name);
  if (!document) throw new Error(`The app has no operation "${name}"`);
  // The example's values come last and win over the usual ones. The usual ones are read from the
  // world at this point, after the example has run, so `orxOrderId` can be that of an order the
  // example has just made.
  const variables = pickVariables(document, { ...usualValues(backend.world), ...values });
  const message = { query: print(document), variables };
  const headers = { authorization: `Bearer ${signIn()}` };
  return read(await postJson(`${backend.addresses[server]}/graphql`, message, headers));
}

// Operations marked `gateway` were added to the gateway's map above, so they are tested once on
// each server.
for (const server of ['main', 'gateway'] as const) {
  describe(`the ${server} server`, () => {
    for (const name of documents[server].keys()) {
      it(`answers ${name}`, async () => {
        const data = await ask(server, name, await apiExamples.get(name)?.({ world: backend.world, ask }));
        expect(emptyFields(data)).toEqual([]);
      });
    }
  });
}

for (const { dataset, language, storeId } of [
  { dataset: 'kelm_ca', language: 'fr', storeId: 'store-102001' },
  { dataset: 'kelm_us', language: 'en', storeId: 'store-201001' },
]) {
  describe(`the content system, ${dataset} in "${language}"`, () => {
    for (const [name, document] of documents.content) {
      it(`answers ${name}`, async () => {
        const example = contentExamples.get(name)?.({ storeId });
        const variables = pickVariables(document, { ...usualContentValues, storeId, ...example });
        // Here the variables travel as a JSON string inside the message, whereas `ask` sends them
        // as an object.
        const message = {
          query: print(localizeDocument(document, language)),
          variables: JSON.stringify(variables),
        };
        const data = await read(
          await postJson(`${backend.addresses.content}/v1/graphql/${dataset}/default`, message),
        );
        // Root fields listed as `unwritten` may be empty, but an error in the answer still fails
        // the test.
        expect(emptyFields(data).filter((field) => !unwritten.includes(field))).toEqual([]);
      });
    }
  });
}
