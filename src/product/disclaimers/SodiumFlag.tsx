/*
 * Draws the sodium icon and its warning text for the US region only. The region comes from the
 * locale, not from the chosen store. Both components check it themselves, so callers can render
 * them without a condition.
 */
import { useLocale } from '@/core/locale/intlContext';
import { Icon, type IconProps, Text } from '@/universal-components';

const useIsInUnitedStates = () => useLocale().region === 'US';

export function SodiumFlag(props: IconProps) {
  if (!useIsInUnitedStates()) return null;
  // The caller's props come last and can replace the test ID or the label.
  return <Icon variant="sodiumFlag" testID="sodium-flag" accessibilityLabel="Sodium warning" {...props} />;
}

/** The same in every language. */
export function SodiumDisclaimerUS() {
  if (!useIsInUnitedStates()) return null;
  return (
    <Text variant="copyTwo">
      {'Warning: '}
      <SodiumFlag size="3" />
      {
        ' indicates that sodium (salt) content of this item is higher than the total daily recommended limit (2,300mg). High Sodium intake can increase blood pressure and risk of heart disease and stroke.'
      }
    </Text>
  );
}
