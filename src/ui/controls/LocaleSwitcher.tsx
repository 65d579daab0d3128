/*
 * Lists the supported locales as radio buttons and marks the current one. The choice is not held
 * here: it goes to the locale context, and the mark follows what the localization context reports.
 */
import { useLocale } from '@/core/locale/intlContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { Radio } from '@/universal-components';
import { UclWrapper } from '../screens/UclWrapper';

/** Switches the app's language and region. */
export function LocaleSwitcher() {
  const { supportedLocales, setCurrentLocale } = useLocale();
  const { getCurrentLocale } = useLocalization();

  // The radio group hands back only a code, so the entry is looked up again for its language and
  // region. A code that is not in the list changes nothing.
  const choose = (code: string) => {
    const chosen = supportedLocales.find((locale) => locale.code === code);
    if (chosen) setCurrentLocale(chosen.language, chosen.region);
  };
  return (
    <UclWrapper>
      <Radio.Group name="locale" value={getCurrentLocale()} onChange={choose} space="3">
        {supportedLocales.map(({ code }) => (
          <Radio key={code} value={code}>
            {code}
          </Radio>
        ))}
      </Radio.Group>
    </UclWrapper>
  );
}
