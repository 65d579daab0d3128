// The page of iconSheet.ts: each drawing at its sizes, on a light and on a dark ground.
import { AppRegistry, Text, View } from 'react-native';
import Svg from 'react-native-svg';
import { daylight, night, type Scheme } from '../src/brand/palette';
import { Drawn } from '../src/vq-design-system/src/components/icons/Drawn';
import { type IconKey, Icons, lineDrawings } from '../src/vq-design-system/src/components/icons/icons';
import { Illustrations } from '../src/vq-design-system/src/components/illustrations/illustrations';
import { SvgAssets } from '../src/vq-design-system/src/components/logos/svgAssets';
import { PaymentIcons } from '../src/vq-design-system/src/components/payment-icons/paymentIcons';
import { PictorialIcons } from '../src/vq-design-system/src/components/pictorial-icons/pictorialIcons';
import { darkTheme } from '../src/vq-design-system/src/theme/darkTheme';
import { VqdProvider } from '../src/vq-design-system/src/VqdProvider';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;

/**
 * Shows one line drawing three times: the small variant, the default one, and the bare shapes in a
 * 96 by 96 Svg. With its view box of 24 by 24, that last one is enlarged four times. It skips the
 * Icon component, so `rootFill` and the colour have to be passed by hand.
 */
function LineIconCell({ name, color }: { name: IconKey; color: string }) {
  const Icon = Icons[name];
  // The same key is read from both tables, so a name that `lineDrawings` lacked would throw here
  // instead of leaving a gap on the sheet.
  const { rootFill, shapes } = lineDrawings[name];
  return (
    <View style={{ width: 152, alignItems: 'center', marginBottom: 16 }}>
      <View style={row}>
        <Icon variant="small" color={color} />
        <Icon color={color} />
        <Svg width={96} height={96} viewBox="0 0 24 24" fill={rootFill} color={color}>
          <Drawn shapes={shapes} />
        </Svg>
      </View>
      <Text style={{ color, fontSize: 11 }}>{name}</Text>
    </View>
  );
}

/**
 * Line icons and logos get their colours from `scheme`. Payment icons, pictorial icons and
 * illustrations are given none, so the scheme alone doesn't change them.
 */
function Sheet({ scheme }: { scheme: Scheme }) {
  const color = scheme.ink.strong;
  return (
    <View style={{ backgroundColor: scheme.surface.page, padding: 16, gap: 24 }}>
      <View style={row}>
        {(Object.keys(Icons) as IconKey[]).map((name) => (
          <LineIconCell key={name} name={name} color={color} />
        ))}
      </View>
      <View style={row}>
        {Object.entries(PaymentIcons).map(([name, Icon]) => (
          <View key={name} style={row}>
            <Icon variant="small" />
            <Icon />
            <Icon width={108} height={72} />
          </View>
        ))}
      </View>
      <View style={row}>
        {Object.entries(PictorialIcons).map(([name, Icon]) => (
          <Icon key={name} padding={14} />
        ))}
      </View>
      <View style={row}>
        {Object.entries(Illustrations).map(([name, Illustration]) => (
          <Illustration key={name} />
        ))}
      </View>
      <View style={row}>
        {Object.entries(SvgAssets).map(([name, Logo]) => (
          <Logo key={name} width={240} height={62} color={scheme.accent.text} />
        ))}
      </View>
    </View>
  );
}

/**
 * The daylight sheet stands outside any provider of this page, the night one inside a dark theme.
 * Scheme and theme are set apart from each other, so a ground is only consistent if both are
 * changed together.
 */
function Sheets() {
  return (
    <>
      <Sheet scheme={daylight} />
      <VqdProvider theme={darkTheme}>
        <Sheet scheme={night} />
      </VqdProvider>
    </>
  );
}

// Registration has to come first, because `runApplication` looks the component up by this same
// key.
AppRegistry.registerComponent('icons', () => Sheets);
// The page mounts straight into the body, so the body must exist when this script runs. The cast
// is there because the declared type of `rootTag` doesn't take a DOM element.
AppRegistry.runApplication('icons', { initialProps: {}, rootTag: document.body as never });
