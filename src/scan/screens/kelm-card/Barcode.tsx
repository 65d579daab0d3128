/*
 * Draws the value as a PDF417 code in a single black path. The surrounding View carries a
 * translated label, because a screen reader can't make anything of the path.
 */
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { BARCODE_BOX, drawPdf417 } from '../../model/pdf417';

export default function Barcode({ value }: { value: string }) {
  const { formatMessage } = useIntl();
  return (
    <View accessible role="img" accessibilityLabel={formatMessage({ id: 'kelmCardCodePicture' })}>
      <Svg {...BARCODE_BOX}>
        <Path d={drawPdf417(value)} fill="#000000" />
      </Svg>
    </View>
  );
}
