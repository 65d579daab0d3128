/*
 * Builds the text of one choice in a language selector from a language and a region, looking up
 * the readable name of each. The two lines swap places and sizes together, so that the upper one
 * is the heading. With a single region, the language stands alone.
 */
import type { Language, Region } from '@/core/locale/localeTables';
import { Text, VStack } from '@/universal-components';

interface LabelContentProps {
  showLanguageBeforeCountry: boolean;
  /** All choices are of one region, so that none is named. */
  singleRegionLanguageSelector: boolean;
  readableLanguages: Record<Language, string>;
  readableRegions: Record<Region, string>;
  mappedLanguage: Language;
  mappedRegion: Region;
}

/**
 * Hands the name back as it is.
 */
export const formatCurrencyCodeForRegion = (regionName: string) => String(regionName);

/** The label of one choice of language and region. */
export function LabelContent({
  showLanguageBeforeCountry,
  singleRegionLanguageSelector,
  readableLanguages,
  readableRegions,
  mappedLanguage,
  mappedRegion,
}: LabelContentProps) {
  const languageCode = mappedLanguage.toLowerCase();
  // A single region overrules the wish for the language first, so the lone line keeps the smaller
  // `copyTwo`.
  const isLanguageFirst = showLanguageBeforeCountry && !singleRegionLanguageSelector;
  const languageMark = { dataSet: { language: languageCode } };
  // The keys are needed because both lines are rendered from an array.
  const languageLine = (
    <Text key="language" variant={isLanguageFirst ? 'headerThree' : 'copyTwo'} {...languageMark}>
      {readableLanguages[mappedLanguage]}
    </Text>
  );
  if (singleRegionLanguageSelector) return languageLine;

  // The test identifier uses lower-case codes, whatever the case of the mapped ones.
  const regionLine = (
    <Text
      key="region"
      variant={isLanguageFirst ? 'copyTwo' : 'headerThree'}
      testID={`dialog-code-${languageCode}-${mappedRegion.toLowerCase()}`}
    >
      {formatCurrencyCodeForRegion(readableRegions[mappedRegion])}
    </Text>
  );
  return <VStack>{isLanguageFirst ? [languageLine, regionLine] : [regionLine, languageLine]}</VStack>;
}
