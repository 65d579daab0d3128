/*
 * Shows a notice with two ways on: back to the screen before, to correct the address, or ahead to
 * `AddressMismatchQuebec`, to correct the residency. It keeps no state and sends nothing itself.
 */
import { HStack } from '@/vq-design-system/src';
import { Outcome } from '../../components/content/Outcome';
import { CTAButton } from '../../components/controls/CTAButton';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';

export function AddressMismatchScreen() {
  const navigation = useFsNavigation();
  const { header, title, description, footerText } = getCopy().AddressMismatchScreen;
  // The equal `flex` gives both buttons half of the row, and the narrow side padding leaves more
  // of it to their labels.
  const buttons = (
    <HStack space="3">
      <CTAButton
        flex={1}
        px="2"
        variant="secondary"
        label={footerText.correctAddress}
        onPress={() => navigation.goBack()}
      />
      <CTAButton
        flex={1}
        px="2"
        label={footerText.correctResidency}
        onPress={() => navigation.navigate('AddressMismatchQuebec')}
      />
    </HStack>
  );
  return (
    <BaseScreen variant="standard" title={header} paddingX="4" noFooter={false} customizedFooter={buttons}>
      <Outcome tone="pending" icon="LocationPin" title={title} message={description} />
    </BaseScreen>
  );
}
