/*
 * Shows the terms sentence with a link inside it. The translation carries a marker where the link
 * belongs, and the link is a text nested in the sentence, so that it wraps with the words around
 * it.
 */
import { StyleSheet } from 'react-native';
import { customT } from '../../../texts/i18n';
import { useNavigation } from '../../../texts/useNavigation';
import { font, ResponsiveText } from '../../atoms/ResponsiveText';

export function TermsAndConditionsText() {
  const { handleTermsAndConditionsClick } = useNavigation();
  // The marker must stand in each translation exactly as written here. Without it, before holds
  // the whole sentence, after is undefined and the link simply comes last.
  const [before, after] = customT('termsAndConditions').split('<0>link</0>');
  return (
    <ResponsiveText style={styles.text}>
      {before}
      <ResponsiveText
        accessibilityRole="link"
        style={[styles.text, styles.link]}
        onPress={handleTermsAndConditionsClick}
      >
        {customT('termsAndConditionLinkName')}
      </ResponsiveText>
      {after}
    </ResponsiveText>
  );
}

const styles = StyleSheet.create({
  text: { ...font('SofiaProRegular', 'h6'), textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
