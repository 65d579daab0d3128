/*
 * Draws a half circle that fills up towards the next reward, with a marker at its tip and the
 * guest's points beneath. The numbers come from two hooks: useLoyaltyActiveCard gives the points
 * to print, and usePoints feeds getRewardsProgress, which gives the share, the count and the
 * message. The sentence that describes them isn't drawn here but handed to the parent through
 * emitDescription. Until both sources have answered, the track stays empty and the marker waits at
 * the left end.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import Svg, { Path, Rect, Text as SvgText } from 'react-native-svg';
import type { FontFace } from '@/brand/typography';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useAuthContext } from '@/identity/authContext';
import { namePicture } from '@/kit/device/namePicture';
import { usePoints } from '@/loyalty/rewards/usePoints';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { Box, Text, useTheme } from '@/vq-design-system/src';
import { getRewardsProgress } from '../model/shortcuts';

/**
 * In units of the drawing, where y grows downwards.
 */
interface Point {
  x: number;
  y: number;
}

const WIDTH = 136;
const HEIGHT = 74;
const RADIUS = 54;
/**
 * With radius 54 the arc runs from x 14 to 122 and up to y 10, which leaves room on every side for
 * half of the 8 wide stroke.
 */
const CENTER = { x: WIDTH / 2, y: 64 };

/** Along the half circle, from 0 at its left end to 1 at its right. */
const pointAt = (share: number): Point => ({
  x: CENTER.x - RADIUS * Math.cos(share * Math.PI),
  y: CENTER.y - RADIUS * Math.sin(share * Math.PI),
});

/**
 * The path starts at the left end and runs clockwise over the top. The large-arc flag can stay 0,
 * as the arc is at most a half circle. Half way, at (68, 10), it reads M14 64A54 54 0 0 1 68 10.
 */
const arcTo = ({ x, y }: Point) => `M${CENTER.x - RADIUS} ${CENTER.y}A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`;

interface VqSkiaTextProps {
  fontName: FontFace;
  text: string;
  size: number;
  /**
   * Less the size, this is how far the baseline lies below centerPoint: 16 - 12 = 4, which brings
   * the middle of the digits close to the point.
   */
  lineHeight: number;
  centerPoint: Point;
  color: string;
}

/** One line of text, centred on a point of the drawing. */
const VqSkiaText = ({ fontName, text, size, lineHeight, centerPoint: { x, y }, color }: VqSkiaTextProps) => (
  <SvgText
    x={x}
    y={y + lineHeight - size}
    textAnchor="middle"
    fontFamily={fontName}
    fontSize={size}
    fill={color}
  >
    {text}
  </SvgText>
);

/**
 * An estimate per character, as the text isn't measured before the pill around it is drawn.
 */
const DIGIT_WIDTH = 7;
const BORDER = 3;

/**
 * A pill with the count, or a plain dot when there is no count to show.
 */
function RewardsIndicator({
  text,
  showText,
  centerPoint,
}: {
  text: string;
  showText: boolean;
  centerPoint: Point;
}) {
  const { colors } = useTheme();
  // Half of the stroke falls inside the shape, so adding BORDER leaves 17 or 9 of the fill
  // visible.
  const height = (showText ? 17 : 9) + BORDER;
  // The pill grows with the text: '2' gives 7 + 12 + 3 = 22, '12' gives 29. Without text, width
  // equals height, and the rounding of half the height makes a circle.
  const width = showText ? text.length * DIGIT_WIDTH + 12 + BORDER : height;
  return (
    <>
      <Rect
        x={centerPoint.x - width / 2}
        y={centerPoint.y - height / 2}
        width={width}
        height={height}
        rx={height / 2}
        fill={colors.primary}
        stroke={colors.surface_3}
        strokeWidth={BORDER}
      />
      {showText && (
        <VqSkiaText
          fontName="Sofia-Pro-Bold"
          text={text}
          size={12}
          lineHeight={16}
          centerPoint={centerPoint}
          color={colors.alwaysWhite}
        />
      )}
    </>
  );
}

/** The guest's points on their way to the next reward. */
export function RewardsCounter({ emitDescription }: { emitDescription: (description: string) => void }) {
  const { formatMessage, formatNumber } = useIntl();
  const { colors } = useTheme();
  const { isAuthenticated, loading } = useAuthContext();
  const { loyaltyDetails, error, refetchActiveCard } = useLoyaltyActiveCard();
  // The till and the word game give points without telling the app.
  useOnReturnToSight(refetchActiveCard);
  const summary = usePoints();
  const { rewardsCount, share, message } = getRewardsProgress(summary);
  // Waits for loading to end, or a signed-in guest would see the signed-out text at every start.
  const isSignedOut = !isAuthenticated && !loading;
  const isKnown = loyaltyDetails !== null && !summary.isLoading;

  // The order counts: known figures win over an error, so a failed refetch doesn't replace them
  // with the unavailable text. While nothing is known yet, the description stays empty.
  let description = '';
  if (isSignedOut) description = formatMessage({ id: 'rewardsWidgetSignedOut' });
  else if (isKnown)
    description = formatMessage(
      { id: message },
      { rewardsCount, rewardsCountText: formatNumber(rewardsCount) },
    );
  else if (error) description = formatMessage({ id: 'rewardsWidgetUnavailable' });
  // In an effect, because a parent's state must not be set while this renders. The function has to
  // keep its identity, or the effect runs after every render.
  useEffect(() => emitDescription(description), [description, emitDescription]);

  // A signed-out guest sees 0, while points that aren't known yet show as a dash.
  const points = isSignedOut ? 0 : loyaltyDetails?.points;
  const tip = pointAt(isKnown ? share : 0);
  // Without fill 'none' the arc would be painted as a solid half disc.
  const track = { fill: 'none', strokeWidth: 8, strokeLinecap: 'round' } as const;
  return (
    <Box width={WIDTH} height={HEIGHT}>
      <Svg width={WIDTH} height={HEIGHT} {...namePicture()}>
        <Path d={arcTo(pointAt(1))} stroke={colors.surface_4} {...track} />
        {isKnown && share > 0 && <Path d={arcTo(tip)} stroke={colors.primary} {...track} />}
        <RewardsIndicator
          text={String(rewardsCount)}
          showText={isKnown && rewardsCount > 0}
          centerPoint={tip}
        />
      </Svg>
      <Box position="absolute" left="0" right="0" bottom="0.5" alignItems="center">
        <Text variant="headingL" maxFontSizeMultiplier={1.1} testID="home-points">
          {typeof points === 'number' ? formatNumber(points) : '–'}
        </Text>
        <Text variant="bodyXs" color="secondary_1" maxFontSizeMultiplier={1.1}>
          {formatMessage({ id: 'points' })}
        </Text>
      </Box>
    </Box>
  );
}
