/*
 * Draws the confirm button for a choice that useLanguageSelector holds. A press hands the two keys
 * to the state's setter and then tells the caller, but only when they make a supported locale.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { Button } from '@/vq-design-system/src/components/primitives/button/Button';
import type { LanguageSelectorState } from './useLanguageSelector';

interface ButtonProps
  extends Pick<LanguageSelectorState, 'langKey' | 'regionKey' | 'locale' | 'setCurrentLocale'> {
  isDisabled: boolean;
  displayText: MessageId;
  callback: () => void;
}

/** Applies the choice. */
export function LanguageSelectorButton({
  isDisabled,
  langKey,
  regionKey,
  locale,
  setCurrentLocale,
  displayText,
  callback,
}: ButtonProps) {
  const { getLocalizedStringById } = useLocalization();
  const apply = () => {
    // The hook leaves locale empty when the two keys match no supported locale, so such a press
    // does nothing, callback included. The key checks also narrow '' out of the types that the
    // setter takes.
    if (!locale || !langKey || !regionKey) return;
    setCurrentLocale(langKey, regionKey);
    callback();
  };
  return (
    <Button
      variant="primary"
      width="full"
      isDisabled={isDisabled}
      onPress={apply}
      testID="confirm-language-selection"
    >
      {getLocalizedStringById(displayText)}
    </Button>
  );
}
