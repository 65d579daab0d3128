import SvgRoot from 'react-native-svg';
import { makeNBComponent } from '../config/makeComponent';
import { addWithConfig } from '../config/withConfig';

/** The root of every drawing. It takes style props, and fills its parent where it is given no size. */
export const Svg = addWithConfig(makeNBComponent(SvgRoot, 'Svg'));

export {
  Circle as SvgCircle,
  ClipPath as SvgClipPath,
  Defs as SvgDefs,
  Ellipse as SvgEllipse,
  ForeignObject as SvgForeignObject,
  G as SvgG,
  Image as SvgImage,
  Line as SvgLine,
  LinearGradient as SvgLinearGradient,
  Marker as SvgMarker,
  Mask as SvgMask,
  Path as SvgPath,
  Pattern as SvgPattern,
  Polygon as SvgPolygon,
  Polyline as SvgPolyline,
  RadialGradient as SvgRadialGradient,
  Rect as SvgRect,
  Stop as SvgStop,
  SvgUri,
  SvgXml,
  Symbol as SvgSymbol,
  Text as SvgText,
  TextPath as SvgTextPath,
  TSpan as SvgTSpan,
  Use as SvgUse,
} from 'react-native-svg';
