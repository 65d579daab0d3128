/*
 * Shows the dialog in which a guest picks a locale, and applies the pick only when the button is
 * pressed. The selection lives here as local state: the contents report each pick through
 * handleSelection, and apply compares the last one with the locale in force. Dismissing the dialog
 * any other way drops the pick. Analytics run beside this in useReports, which follows the
 * selection but sends the language still in force.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { inferSupportedLocale } from '@/core/locale/localeInference';
import type { Region } from '@/core/locale/localeTables';
import { Modal } from '../modal/Modal';
import { LanguageSelectorModalContents } from './LanguageSelectorModalContents';
import {
  ModalAdditionalContentWrapper,
  PrimaryText,
  SecondaryText,
  StyledModalHeading,
} from './languageSelectorParts';
import { type LocaleSelection, useChangeLocale } from './useChangeLocale';

interface ModalProps {
  onModalDismiss: () => void;
  heading?: string;
  primaryText?: string;
  secondaryText?: string;
  disclaimer?: string;
  /**
   * Narrows the regions on offer. The default, Boolean, lets each region code through, since none
   * is an empty string.
   */
  regionFilter?: (region: Region) => boolean;
  /** The app stays where it is in any case. */
  redirectToCurrentLocation?: boolean;
}

const HEADING_ID = 'language-select-modal-heading';
const eventData = { modalAppearanceEventMessage: 'Language and region selector' };

/** Reports that the choice is open, and the language in force while the guest chooses. */
function useReports({ langKey, regionKey }: LocaleSelection) {
  const { language } = useLocale();
  const { logEvent, updateUserAttributes } = useMParticleContext();
  // An effect event reads the latest logEvent without being a dependency, so the effect below can
  // run on mount alone and a new logEvent doesn't report the dialog again.
  const reportShown = useEffectEvent(() =>
    logEvent(CustomEventNames.LOCALE_SELECTOR_MODAL_SHOWN, EventTypes.Navigation),
  );
  useEffect(() => {
    reportShown();
  }, []);

  const reportLanguage = useEffectEvent(() => updateUserAttributes({ language }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is an occasion to report
  useEffect(() => {
    // Runs on mount and again after a pick that changes a key. Picking fr while en is in force
    // reports en a second time, not fr.
    reportLanguage();
  }, [language, langKey, regionKey]);
}

/** Lets the guest change language and region, or a caller ask for another region. */
export default function LanguageSelectorModal({
  onModalDismiss,
  heading,
  primaryText,
  secondaryText,
  disclaimer,
  regionFilter = Boolean,
}: ModalProps) {
  const { formatMessage } = useIntl();
  const { language, region, locale, supportedLocales } = useLocale();
  const isSingleRegion = useFlag(LaunchDarklyFlag.SINGLE_REGION_LANGUAGE_SELECTOR);
  // The initializer runs once, so a later change of regionFilter doesn't move a selection that the
  // guest has already made.
  const [selection, setSelection] = useState<LocaleSelection>(() => {
    // Where the present region isn't offered, the button would otherwise apply nothing.
    const offered = supportedLocales.filter((choice) => regionFilter(choice.region));
    // Tries the exact locale, then the same language in another region, then the first on offer.
    // From en-CA with only US allowed it starts at en-US; from fr-CA it finds no French there and
    // takes the first US locale.
    const start =
      offered.find((choice) => choice.language === language && choice.region === region) ??
      offered.find((choice) => choice.language === language) ??
      offered[0];
    // When the filter leaves nothing, the selection is the present language and region, so
    // pressing the button just closes the dialog.
    return { langKey: start?.language ?? language, regionKey: start?.region ?? region };
  });
  const { changeLocale } = useChangeLocale(selection);
  useReports(selection);

  const apply = () => {
    // A choice that resolves to the locale in force isn't applied again. The change comes before
    // onModalDismiss, so the caller hears of the closing after the new locale has been set.
    if (inferSupportedLocale(selection.langKey, selection.regionKey) !== locale) changeLocale();
    onModalDismiss();
  };
  const defaultHeading = formatMessage({ id: isSingleRegion ? 'selectLanguage' : 'changeLanguage' });

  return (
    <Modal testID="select-language-modal" onDismiss={onModalDismiss} mParticleEventData={eventData}>
      <StyledModalHeading nativeID={HEADING_ID}>{heading || defaultHeading}</StyledModalHeading>
      {(primaryText || secondaryText) && (
        <ModalAdditionalContentWrapper>
          {primaryText && <PrimaryText>{primaryText}</PrimaryText>}
          {secondaryText && <SecondaryText>{secondaryText}</SecondaryText>}
        </ModalAdditionalContentWrapper>
      )}
      <LanguageSelectorModalContents
        {...selection}
        regionFilter={regionFilter}
        disclaimer={disclaimer}
        applyButtonText={formatMessage({ id: 'apply' })}
        setLanguage={apply}
        handleSelection={(langKey, regionKey) => setSelection({ langKey, regionKey })}
        ariaRadioGroupLabeledBy={HEADING_ID}
      />
    </Modal>
  );
}
