/*
 * Gives screens a function that fills the placeholders in localised block content. The blocks
 * first yield a map of formatted values taken from the caller's source object, and then that map
 * and the same blocks are composed into the finished content.
 */
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import {
  buildFormattersMap,
  composeBlockContents,
  interpolatePlaceholders,
  type PlaceholderField,
} from './smartBlocks';

export type TransformSmartBlockContent = (input: {
  blockContent?: { localeRaw?: unknown } | null;
  interpolationSourceObject: object;
  placeholderFieldsMap: Partial<Record<string, PlaceholderField>>;
}) => { localeRaw: unknown };

/** The function changes only with the locale and the currency. */
export function useLocaleSmartBlockContent(): { transformSmartBlockContent: TransformSmartBlockContent } {
  const intl = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  return useMemo(() => {
    const formattersMap = buildFormattersMap(intl, formatCurrencyForLocale);
    return {
      transformSmartBlockContent({ blockContent, ...source }) {
        // Missing content, or content that isn't a list, becomes an empty list, so both helpers
        // can count on an array.
        const blocks = Array.isArray(blockContent?.localeRaw) ? blockContent.localeRaw : [];
        const interpolationsMap = interpolatePlaceholders({ blocks, formattersMap, ...source });
        // The spread keeps the other fields of the content and replaces only `localeRaw`; the
        // input object isn't changed.
        return { ...blockContent, localeRaw: composeBlockContents({ blocks, interpolationsMap }) };
      },
    };
  }, [intl, formatCurrencyForLocale]);
}
