import {
  buildSchema,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  getNamedType,
  isAbstractType,
  isCompositeType,
  isObjectType,
} from 'graphql';
import { readSchema } from '../schema/readSchema.ts';
import type { AnyResolvers, ServerContext } from '../servers/serverContext.ts';
import { type Dataset, getDataset } from './datasets.ts';
import type { ContentDocument } from './documents.ts';

/**
 * The schema's types have the members of the documents, so that a new type needs no code here: a root field finds
 * documents by id or lists those of its type, every other field reads its member and follows references.
 */

/** A record inside a dataset; the fields below it look up references there. */
interface Node {
  record: Record<string, unknown>;
  dataset: Dataset;
}

type Resolver<Source> = GraphQLFieldResolver<Source, ServerContext>;

/** "featureMenu" is a `FeatureMenu`, "sanity.imageAsset" a `SanityImageAsset`. */
const typeNameOf = (documentType: unknown) =>
  String(documentType)
    .split('.')
    .map((part) => part.charAt(0).toUpperCase() + part.slice(1))
    .join('');

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function toNode(value: unknown, dataset: Dataset): unknown {
  if (Array.isArray(value)) return value.map((entry) => toNode(entry, dataset));
  if (!isRecord(value)) return null;
  const record = typeof value._ref === 'string' ? dataset.find(value._ref) : value;
  return record ? ({ record, dataset } satisfies Node) : null;
}

/** Formatted text is stored under the language alone and asked for with "Raw" after it. */
const readMember = (record: Record<string, unknown>, name: string) =>
  record[name] ?? (name.endsWith('Raw') ? record[name.slice(0, -3)] : undefined);

const readField =
  (isComposite: boolean): Resolver<Node> =>
  ({ record, dataset }, _, __, { fieldName }) => {
    const value = readMember(record, fieldName);
    return isComposite ? toNode(value, dataset) : value;
  };

type Filter = Record<string, unknown>;

const fits = (document: ContentDocument, filter: Filter) =>
  Object.entries(filter).every(([key, wanted]) => {
    if (wanted === null || wanted === undefined) return true;
    return Array.isArray(wanted)
      ? wanted.includes(document[key.replace(/_in$/, '')])
      : document[key] === wanted;
  });

/** The address ends in the dataset and the deployment's tag. */
function datasetOf({ request, world }: ServerContext): Promise<Dataset> {
  const { origin, pathname } = new URL(request.url);
  return getDataset(pathname.split('/').at(-2) ?? '', origin, world);
}

const findOne =
  (typeName: string): Resolver<unknown> =>
  async (_, { id }, context) => {
    const dataset = await datasetOf(context);
    const document = dataset.find(id);
    return document && typeNameOf(document._type) === typeName ? toNode(document, dataset) : null;
  };

const list =
  (typeName: string): Resolver<unknown> =>
  async (_, { where, limit, offset = 0 }, context) => {
    const dataset = await datasetOf(context);
    const documents = dataset.documents.filter(
      (document) => typeNameOf(document._type) === typeName && fits(document, where ?? {}),
    );
    return toNode(documents.slice(offset, limit ? offset + limit : undefined), dataset);
  };

function buildResolvers(): AnyResolvers {
  const schema = buildSchema(readSchema('content'));
  const resolveRoot = (type: GraphQLOutputType, hasId: boolean) =>
    (hasId ? findOne : list)(getNamedType(type).name);
  const entries = Object.values(schema.getTypeMap()).flatMap((type) => {
    if (type.name.startsWith('__')) return [];
    if (isAbstractType(type)) {
      return [[type.name, { __resolveType: ({ record }: Node) => typeNameOf(record._type) }]];
    }
    if (!isObjectType(type)) return [];
    const fields = Object.values(type.getFields()).map((field) => [
      field.name,
      type === schema.getQueryType()
        ? resolveRoot(
            field.type,
            field.args.some((argument) => argument.name === 'id'),
          )
        : readField(isCompositeType(getNamedType(field.type))),
    ]);
    return [[type.name, Object.fromEntries(fields)]];
  });
  return Object.fromEntries(entries);
}

export const contentResolvers: AnyResolvers = buildResolvers();
