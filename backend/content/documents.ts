import { toBlocks } from './blocks.ts';
import type { Text } from './menu/rows.ts';
import { assetIdOf } from './pictures/catalogue.ts';

/** A document as the content system stores it: localised members by language, other documents by reference. */
export interface ContentDocument {
  _id: string;
  _type: string;
  [member: string]: unknown;
}

export const refTo = (id: string) => ({ _type: 'reference', _ref: id });

export const text = (en: string, fr: string) => ({ _type: 'localeString', en, fr });

export const textOf = ({ en, fr }: Text) => text(en, fr);

/** Formatted text, written in the few marks that `toBlocks` knows. */
export const blocks = (en: string, fr: string) => ({
  _type: 'localeBlockContent',
  en: toBlocks(en),
  fr: toBlocks(fr),
});

/** A picture by its name in the catalogue. */
export const picture = (name: string) => ({ _type: 'image', asset: refTo(assetIdOf(name)) });

/** A picture without words in it serves every language. */
export const localePicture = (name: string) => ({
  _type: 'localeImage',
  en: picture(name),
  fr: picture(name),
});

/** The renditions for phone and kiosk, with the words for those who can't see them. */
export const localePictures = (name: string, description: Text) => {
  const inLanguage = (imageDescription: string) => ({
    _type: 'images',
    app: picture(name),
    kiosk: picture(name),
    imageDescription,
  });
  return { _type: 'localeImages', en: inLanguage(description.en), fr: inLanguage(description.fr) };
};

/** A link to a page of the app or of the web. */
export const linkAction = (label: Text, url: string, urlInFrench = url) => ({
  actionText: textOf(label),
  actionUrl: text(url, urlInFrench),
});
