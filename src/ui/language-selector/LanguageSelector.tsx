/*
 * Draws the language and region in force as a pressable row, and hands a press to its caller
 * without changing the locale itself. The texts come from the locale context and react-intl, so
 * the row follows the locale on the next render. A flag can take the whole row off the screen.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import noop from '@/core/utils/noop';
import { Icon } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';
import {
  LanguageSelectorButton,
  LanguageSelectorContainer,
  LanguageSelectorText,
} from './languageSelectorParts';

interface LanguageSelectorProps {
  disabled: boolean;
  onLanguageSelectorPress: () => void;
}

/** Tells the current language and region. Whoever shows it opens the choice. */
export default function LanguageSelector({ disabled, onLanguageSelectorPress }: LanguageSelectorProps) {
  const { formatMessage } = useIntl();
  const { language, region, readableLanguages } = useLocale();
  // The return comes after the hooks above, so they run in the same order whether the flag is on
  // or off.
  if (useFlag(LaunchDarklyFlag.DISABLE_LOCALIZATION)) return null;
  // Only the language is spelled out; the region stays a code. With 'en' and 'CA' this gives
  // "English (CA)", which is both shown and read out in the label.
  const current = `${readableLanguages[language]} (${region})`;
  return (
    <LanguageSelectorContainer testID="sign-up-language-selector">
      <LanguageSelectorButton
        accessibilityRole="button"
        accessibilityLabel={formatMessage({ id: 'languageAndRegionSelector' }, { current })}
        accessibilityState={{ disabled }}
        onPress={disabled ? noop : onLanguageSelectorPress}
      >
        <Icon variant="language" size="6" {...hiddenAccessibilityPlatformProps} />
        <LanguageSelectorText testID="formatted-language">{current}</LanguageSelectorText>
        <Icon variant="select" size="4" {...hiddenAccessibilityPlatformProps} />
      </LanguageSelectorButton>
    </LanguageSelectorContainer>
  );
}
