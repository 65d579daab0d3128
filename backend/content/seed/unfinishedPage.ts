import type { ContentDocument } from '../documents.ts';
import { page } from './storyPages.ts';

type Members = Record<string, unknown>;
const isRecord = (value: unknown): value is Members => typeof value === 'object' && value !== null;

/** A value as editors may leave it: each time without another one of its parts, however deep that lies. */
function leaveGaps(value: unknown): unknown[] {
  if (Array.isArray(value)) {
    return value.flatMap((part, index) => leaveGaps(part).map((unfinished) => value.with(index, unfinished)));
  }
  if (!isRecord(value)) return [];
  if ('en' in value) {
    const { en, fr: _, ...inNoLanguage } = value;
    return [
      inNoLanguage,
      ...leaveGaps(en).map((unfinished) => ({ ...value, en: unfinished, fr: unfinished })),
    ];
  }
  return Object.entries(value)
    .filter(([name]) => !name.startsWith('_'))
    .flatMap(([name, part]) =>
      [null, ...leaveGaps(part)].map((unfinished) => ({ ...value, [name]: unfinished })),
    );
}

type Widget = { _type: string; widgets?: Widget[] } & Members;
const listWidgets = (widgets: readonly Widget[] = []): Widget[] =>
  widgets.flatMap((widget) => (widget.widgets ? listWidgets(widget.widgets) : widget));

/** Has every kind of widget that the given pages use, once without each of its parts. */
export function unfinishedPage(pages: readonly ContentDocument[]) {
  const widgets = listWidgets(pages.flatMap((document) => (document.widgets ?? []) as Widget[]));
  const kinds = new Map(widgets.map((widget) => [widget._type, widget]));
  return page(
    'unfinished',
    'inachevee',
    ['Unfinished', 'Inachevée'],
    [...kinds.values()]
      .flatMap((widget) => leaveGaps(widget) as Widget[])
      .map((widget, index) => ({ ...widget, _key: `unfinished-${index}` })),
  );
}
