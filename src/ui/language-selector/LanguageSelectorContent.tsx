/*
 * Draws two radio groups, regions above languages, from the locales that the app supports. It
 * keeps no state: each press goes through setSelectedLocale, and the new keys come back as props.
 * The language list depends on the chosen region, so a change of region may also change or clear
 * the language.
 */
import { useLocale } from '@/core/locale/intlContext';
import type { Language, Region } from '@/core/locale/localeTables';
import { useLocalization } from '@/core/locale/localizationContext';
import { Radio } from '@/vq-design-system/src/components/composites/radio/Radio';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import type { LanguageSelectorState } from './useLanguageSelector';

interface ChoiceProps<Key extends string> {
  label: string;
  keys: readonly Key[];
  names: Record<Key, string>;
  /**
   * '' stands for nothing chosen yet; the group then gets undefined, so no radio's value is passed
   * as selected.
   */
  selected: Key | '';
  onSelect: (key: Key) => void;
}

/**
 * Generic over the key, so that one component serves both regions and languages and onSelect still
 * receives the exact key type.
 */
function Choice<Key extends string>({ label, keys, names, selected, onSelect }: ChoiceProps<Key>) {
  return (
    <VStack space="2">
      <Text variant="headingXs" color="secondary_1" accessibilityRole="header">
        {label}
      </Text>
      <Radio.Group
        accessibilityLabel={label}
        bg="surface_2"
        borderWidth={1}
        borderColor="secondary_5"
        borderRadius="md"
        px="4"
      >
        {keys.map((key, index) => (
          <Radio
            key={key}
            value={key}
            selectedValue={selected || undefined}
            onPress={onSelect}
            testID={`select-${key.toLowerCase()}`}
            py="4"
            borderTopWidth={index === 0 ? 0 : 1}
            borderColor="secondary_5"
          >
            {names[key]}
          </Radio>
        ))}
      </Radio.Group>
    </VStack>
  );
}

type ContentProps = Pick<LanguageSelectorState, 'langKey' | 'regionKey' | 'region' | 'setSelectedLocale'>;

/** The regions, and the languages of the chosen one. */
export function LanguageSelectorContent({ langKey, regionKey, region, setSelectedLocale }: ContentProps) {
  const { supportedLocales, readableLanguages, readableRegions } = useLocale();
  const { getLocalizedStringById } = useLocalization();
  // With no region chosen, every supported language is listed. The Set drops repeats, which matter
  // because the keys become React keys: en-CA, en-US and fr-CA give en and fr, not en twice.
  const languagesOf = (chosen: Region | '') => [
    ...new Set(
      supportedLocales
        .filter((locale) => !chosen || locale.region === chosen)
        .map(({ language }) => language),
    ),
  ];
  // Keeps the language if the next region offers it. Otherwise it takes the region's only
  // language, or clears the choice when there are several. With en-CA, en-US and fr-CA supported,
  // going from fr-CA to US offers just en, so en is chosen; going from en-US to CA keeps en.
  const selectRegion = (next: Region) => {
    const offered = languagesOf(next);
    const onlyOne = offered.length === 1 ? offered[0] : '';
    // Both keys are set in one call, so no render sees the new region beside a language that it
    // lacks. An empty langKey is never among the offered ones, despite the cast, and falls through
    // to onlyOne.
    setSelectedLocale({
      langKey: offered.includes(langKey as Language) ? langKey : onlyOne,
      regionKey: next,
    });
  };
  return (
    <VStack space="4.5">
      <Choice
        label={getLocalizedStringById('chooseRegion')}
        keys={[...new Set(supportedLocales.map((locale) => locale.region))]}
        names={readableRegions}
        selected={regionKey}
        onSelect={selectRegion}
      />
      <Choice
        label={getLocalizedStringById('chooseLanguage')}
        keys={languagesOf(region)}
        names={readableLanguages}
        selected={langKey}
        onSelect={(next) => setSelectedLocale({ langKey: next, regionKey })}
      />
    </VStack>
  );
}
