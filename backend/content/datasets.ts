/*
 * Puts together the documents of each region and keeps the result for later requests. A dataset is
 * made of documents shared by all regions, pages and pictures that depend on the server's origin,
 * and the restaurants of a country. getDataset builds this base once for an origin and country,
 * then applies the world's edits to it at each call. The base is never edited itself, so worlds
 * with different edits can share it.
 */
import type { World } from '../world/world.ts';
import type { ContentDocument } from './documents.ts';
import { campaignDocument } from './lift-the-lid/campaignDocument.ts';
import { allPictures, pathOfAsset } from './pictures/catalogue.ts';
import { loadPreviews } from './pictures/render.ts';
import { accountDocuments } from './seed/accountDocuments.ts';
import { appDocuments } from './seed/appDocuments.ts';
import { homeDocuments } from './seed/homeDocuments.ts';
import { incentiveDocuments } from './seed/incentiveDocuments.ts';
import { loyaltyDocuments } from './seed/loyaltyDocuments.ts';
import { mediaCardDocuments } from './seed/mediaCardDocuments.ts';
import { menuDocuments } from './seed/menuDocuments.ts';
import { menuFeatureDocuments } from './seed/menuFeatureDocuments.ts';
import { nutritionPage } from './seed/nutritionPage.ts';
import { pageDocuments } from './seed/pageDocuments.ts';
import { restaurantDocuments } from './seed/restaurantDocuments.ts';
import { roasteryPage } from './seed/roasteryPage.ts';
import { storyPages } from './seed/storyPages.ts';
import { supportDocuments } from './seed/supportDocuments.ts';
import { unfinishedPage } from './seed/unfinishedPage.ts';

const everywhere: readonly ContentDocument[] = [
  ...menuDocuments,
  ...menuFeatureDocuments,
  ...homeDocuments,
  ...pageDocuments,
  ...storyPages,
  nutritionPage,
  ...appDocuments,
  ...accountDocuments,
  ...supportDocuments,
  ...loyaltyDocuments,
  campaignDocument,
  ...incentiveDocuments,
  ...mediaCardDocuments,
];

/** Members that have changed; nothing for a document that was removed. */
export type Edit = Record<string, unknown> | null;

/** All documents of one region, by id. */
export class Dataset {
  readonly documents: readonly ContentDocument[];
  readonly #byId: ReadonlyMap<string, ContentDocument>;

  /**
   * Ids have to be unique: of two documents with the same id, find would know just the last, while
   * the list would hold both.
   */
  constructor(documents: readonly ContentDocument[]) {
    this.documents = documents;
    this.#byId = new Map(documents.map((document) => [document._id, document]));
  }

  find(id: string): ContentDocument | undefined {
    return this.#byId.get(id);
  }

  /**
   * Gives a new dataset and leaves this one as it was. An edit whose id has no document here does
   * nothing, so edits can't add documents.
   */
  with(edits: ReadonlyMap<string, Edit>): Dataset {
    if (edits.size === 0) return this;
    return new Dataset(
      this.documents.flatMap((document) => {
        // Null removes the document; undefined means there is no edit, and spreading it changes
        // nothing. An edit replaces whole members, so a changed list must be given in full.
        const edit = edits.get(document._id);
        return edit === null ? [] : [{ ...document, ...edit }];
      }),
    );
  }
}

/**
 * The previews are loaded first, because each picture's document carries its own, looked up by
 * asset id.
 */
async function pictureDocuments(origin: string): Promise<ContentDocument[]> {
  const previews = await loadPreviews();
  return allPictures().map(({ assetId, title, background }) => ({
    _id: assetId,
    _type: 'sanity.imageAsset',
    title,
    url: origin + pathOfAsset(assetId),
    metadata: {
      lqip: previews.get(assetId),
      palette: { dominant: { background, foreground: '#3f2021' } },
    },
  }));
}

/** A dataset's name ends in its region; one without a region holds the restaurants of all. */
const countryOf = (name: string) => (({ ca: 'CAN', us: 'USA' }) as const)[name.split('_').at(-1) ?? ''];

async function build(name: string, origin: string): Promise<Dataset> {
  return new Dataset([
    ...everywhere,
    roasteryPage(origin),
    unfinishedPage([...storyPages, ...pageDocuments, roasteryPage(origin)]),
    ...restaurantDocuments(countryOf(name)),
    ...(await pictureDocuments(origin)),
  ]);
}

/**
 * Holds promises rather than finished datasets, so requests that arrive during a build wait for
 * the same one.
 */
const datasets = new Map<string, Promise<Dataset>>();

/** The documents under a dataset's name; picture addresses in them begin with the server's own. */
export async function getDataset(name: string, origin: string, { edits }: Pick<World, 'edits'>) {
  // By country and not by name, so names that end in the same region share a dataset, as do all
  // names without a known region.
  const key = `${origin} ${countryOf(name)}`;
  const dataset = datasets.get(key) ?? build(name, origin);
  datasets.set(key, dataset);
  return (await dataset).with(edits);
}
