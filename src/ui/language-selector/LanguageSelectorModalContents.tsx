/*
 * Lists one radio for each locale on offer, with an optional disclaimer and the apply button
 * beneath. The parent owns the selection: langKey and regionKey come in as props and a pick goes
 * out through handleSelection, while the button merely calls setLanguage. Language and region
 * travel through the radio group as one text, joined for the value and split again in select.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import type { Language, Region } from '@/core/locale/localeTables';
import { Radio } from '@/universal-components';
import ActionButton from '../buttons/ActionButton';
import { LabelContent } from './LabelContent';
import {
  ActionsWrapper,
  ContentContainer,
  Disclaimer,
  LanguageSelectionCell,
  LanguageSelectionContainer,
} from './languageSelectorParts';

/**
 * Fixed for all the labels; LabelContent takes it as a prop beside the single-region flag.
 */
const SHOW_LANGUAGE_BEFORE_COUNTRY = false;

interface ContentsProps {
  regionFilter: (region: Region) => boolean;
  regionKey: Region;
  langKey: Language;
  disclaimer?: string;
  applyButtonText: string;
  /**
   * Takes no arguments, because the parent already knows the selection from the last
   * handleSelection.
   */
  setLanguage: () => void;
  handleSelection: (language: Language, region: Region) => void;
  /** The id of the element that labels the choices. */
  ariaRadioGroupLabeledBy?: string;
}

/** The languages and regions that the app is offered in, and the button that applies the chosen one. */
export function LanguageSelectorModalContents({
  regionFilter,
  regionKey,
  langKey,
  disclaimer,
  applyButtonText,
  setLanguage,
  handleSelection,
  ariaRadioGroupLabeledBy = '',
}: ContentsProps) {
  const { formatMessage } = useIntl();
  const { supportedLocales, region: currentRegion, readableLanguages, readableRegions } = useLocale();
  // The comparison makes a plain boolean of the flag, so a flag without a value counts as off.
  const isSingleRegion = useFlag(LaunchDarklyFlag.SINGLE_REGION_LANGUAGE_SELECTOR) === true;
  // Both conditions must hold. With CA in force and the flag on, en-CA and fr-CA stay and en-US
  // goes; regionFilter can then remove more, even all of them, which leaves the button without
  // radios.
  const choices = supportedLocales.filter(
    ({ region }) => (!isSingleRegion || region === currentRegion) && regionFilter(region),
  );
  const select = (value: string) => {
    // Undoes the `${language}-${region}` of the radio values: 'fr-CA' becomes 'fr' and 'CA'. This
    // holds only while neither key contains a hyphen, and the cast checks nothing, so the values
    // and this split have to change together.
    const [language, region] = value.split('-') as [Language, Region];
    handleSelection(language, region);
  };

  return (
    <ContentContainer>
      <LanguageSelectionContainer
        aria-labelledby={ariaRadioGroupLabeledBy}
        value={`${langKey}-${regionKey}`}
        onChange={select}
      >
        {choices.map(({ language, region }) => (
          <LanguageSelectionCell key={`${language}-${region}`}>
            <Radio
              value={`${language}-${region}`}
              testID={`dialog-button-${language.toLowerCase()}-${region.toLowerCase()}`}
              accessibilityLabel={`${formatMessage({ id: 'select' })} ${readableLanguages[language]} / ${region}`}
            >
              <LabelContent
                showLanguageBeforeCountry={SHOW_LANGUAGE_BEFORE_COUNTRY}
                singleRegionLanguageSelector={isSingleRegion}
                readableLanguages={readableLanguages}
                readableRegions={readableRegions}
                mappedLanguage={language}
                mappedRegion={region}
              />
            </Radio>
          </LanguageSelectionCell>
        ))}
      </LanguageSelectionContainer>
      {disclaimer && <Disclaimer>{disclaimer}</Disclaimer>}
      <ActionsWrapper>
        <ActionButton fullWidth testID="action-button-apply-language-selection" onPress={setLanguage}>
          {applyButtonText}
        </ActionButton>
      </ActionsWrapper>
    </ContentContainer>
  );
}
