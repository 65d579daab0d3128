import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import UnstyledButton from '@/ui/controls/UnstyledButton';
import { Box, HStack, Input, primitive, Text, useClipboard } from '@/universal-components';

const TITLE = 'QR Code String:';
const brown = primitive.vq.$coffeeBrown;

const BarcodeWrapper = Box.withConfig({ width: 'full', mb: '$4' });
const BarcodeStringTitle = Text.withConfig({ color: brown, bold: true, textAlign: 'center', m: '0' });
const BarcodeString = Input.withConfig({ color: brown, flex: 1, height: '80px', multiline: true });
const BarcodeCopyButton = UnstyledButton.withConfig({
  role: 'button',
  size: '80px',
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'white',
  borderWidth: 1,
  borderLeftWidth: 0,
  borderColor: primitive.vq.$alwaysRed,
  _text: { bold: true, color: primitive.vq.$alwaysRed },
});

/** For testers: the text of the code, which may be one that pays. It goes to the clipboard and nowhere else. */
export function QRText({ barcode }: { barcode?: string }) {
  const { formatMessage } = useIntl();
  const { onCopy } = useClipboard();
  const isShown = useFlag(LaunchDarklyFlag.ENABLE_VQ_LOYALTY_BARCODE_COPY_TO_CLIPBOARD);
  if (!isShown || !barcode) return null;
  return (
    <BarcodeWrapper>
      <BarcodeStringTitle>{TITLE}</BarcodeStringTitle>
      <HStack>
        <BarcodeString accessibilityLabel={TITLE} value={barcode} isReadOnly />
        <BarcodeCopyButton onPress={() => onCopy(barcode)}>{formatMessage({ id: 'copy' })}</BarcodeCopyButton>
      </HStack>
    </BarcodeWrapper>
  );
}
