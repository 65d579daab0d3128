/*
 * Draws the four Google Wallet pictures, a button face and an "added" badge in English and French,
 * from one shared SVG. The words come from the copy of a fixed language, not the current one, so
 * the caller must choose the right picture.
 */
import Svg, { Path, type SvgProps, Text } from 'react-native-svg';
import { getCopy, Language } from '../../copy/copy';

/**
 * Painted in this order, each band covering the lower part of the one before; another order would
 * hide colours.
 */
const MARK = [
  ['#34A853', 'M4 2h16a4 4 0 0 1 4 4v8H0V6a4 4 0 0 1 4-4z'],
  ['#FBBC04', 'M3 6h18a3 3 0 0 1 3 3v6H0V9a3 3 0 0 1 3-3z'],
  ['#EA4335', 'M3 9.5h18a3 3 0 0 1 3 3V17H0v-4.5a3 3 0 0 1 3-3z'],
  ['#4285F4', 'M0 13h24v5a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4z'],
];

const NAME = 'Google Wallet';

interface BadgeProps {
  svgProps?: SvgProps;
}

/**
 * Takes the name out of the label and draws it on its own line: `Added to Google Wallet` gives
 * `Added to ` above and the name below.
 */
const Badge = ({ label, ink, svgProps }: BadgeProps & { label: string; ink: string }) => (
  <Svg {...svgProps} width={125} height={24} viewBox="0 0 125 24">
    {MARK.map(([fill, d]) => (
      <Path key={fill} fill={fill} d={d} />
    ))}
    <Text x={32} y={8} fontSize={9} fill={ink}>
      {label.replace(NAME, '')}
    </Text>
    <Text x={32} y={21} fontSize={13} fontWeight="600" fill={ink}>
      {NAME}
    </Text>
  </Svg>
);

const wordsIn = (language: Language) => getCopy(language).phoneWallet.google;

export const GoogleWalletEN = ({ svgProps }: BadgeProps) => (
  <Badge label={wordsIn(Language.En).add} ink="#FFFFFF" svgProps={svgProps} />
);

export const GoogleWalletFR = () => <Badge label={wordsIn(Language.Fr).add} ink="#FFFFFF" />;

export const AddedToGoogleWalletEN = () => <Badge label={wordsIn(Language.En).added} ink="#1F1F1F" />;

export const AddedToGoogleWalletFR = () => <Badge label={wordsIn(Language.Fr).added} ink="#1F1F1F" />;
