/*
 * Shortens long content and offers a button that opens and closes it again. Both accordions first
 * draw their content uncut, learn its size from layout events, and then decide whether a button is
 * needed. They keep the first size they get, because content that is already cut would report a
 * smaller one. One cuts by height, the other by a line count handed to the text it draws. The open
 * or closed state lives in the accordion, while the button just shows it and reports presses.
 */
import { type PropsWithChildren, useState } from 'react';
import { useIntl } from 'react-intl';
import { type LayoutChangeEvent, type TextLayoutEvent, useWindowDimensions } from 'react-native';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { Box, Icon, Pressable, Text } from '@/universal-components';

export function ReadMoreButton({ collapsed, onPress }: { collapsed: boolean; onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      testID="read-more"
      role="button"
      aria-expanded={!collapsed}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      minHeight="7"
      mb="1"
    >
      <Text variant="copyTwo" bold color="token.text-default">
        {formatMessage({ id: collapsed ? 'readMore' : 'readLess' })}
      </Text>
      <Icon
        variant={collapsed ? 'select' : 'collapse'}
        size="5"
        color="token.text-default"
        {...hiddenAccessibilityPlatformProps}
      />
    </Pressable>
  );
}

/** Cuts its content to a height, when it is taller than that. The height grows with the phone's text size. */
export function ReadMoreAccordion({
  collapsedHeight: baseHeight = 25,
  children,
}: PropsWithChildren<{ collapsedHeight?: number }>) {
  // With a font scale of 1.5 the default of 25 becomes 37.5, so content 60 high is cut and gets a
  // button, and content 30 high is left whole.
  const collapsedHeight = baseHeight * useWindowDimensions().fontScale;
  const [collapsed, setCollapsed] = useState(false);
  // Zero means not measured yet, which also keeps the button away until the first layout.
  const [contentHeight, setContentHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Folding the box triggers another layout with the cut height. Taking that one would make the
    // content look short and remove the button.
    if (contentHeight) return;
    setContentHeight(layout.height);
    setCollapsed(layout.height > collapsedHeight);
  };
  return (
    <>
      <Box
        testID="read-more-content"
        width="full"
        overflow="hidden"
        height={collapsed ? collapsedHeight : undefined}
        onLayout={measure}
        _text={{ textAlign: 'center' }}
      >
        {children}
      </Box>
      {contentHeight > collapsedHeight && (
        <ReadMoreButton collapsed={collapsed} onPress={() => setCollapsed(!collapsed)} />
      )}
    </>
  );
}

/** Of the text that block content is drawn in. */
const LINE_HEIGHT = 20;

interface ReadMoreSanityAccordionProps {
  content: unknown;
  collapsed?: boolean;
  collapsedLines?: number;
  maxCollapsedHeight?: number;
}

/** Cuts block content to a number of lines. */
export function ReadMoreSanityAccordion({
  content,
  collapsed: given = false,
  collapsedLines = 2,
  maxCollapsedHeight = 45,
}: ReadMoreSanityAccordionProps) {
  // Remembers the prop value that the state was made from, so that a press holds until the parent
  // passes a different value.
  const [fold, setFold] = useState({ given, collapsed: given });
  const [countedLines, setCountedLines] = useState(0);
  // Stays undefined until the first layout, and `isLong` is false until then.
  const [height, setHeight] = useState<number>();
  // Setting state while rendering makes React render again at once, before the children are drawn
  // with the old fold. The comparison stops this from looping.
  if (fold.given !== given) setFold({ given, collapsed: given });
  const { collapsed } = fold;

  // Browsers report no laid-out lines, so there the height stands in.
  const lines = countedLines || Math.round((height ?? 0) / LINE_HEIGHT);
  // Folded content 3 lines long shows 2 by default, and all 3 once opened.
  const shownLines = collapsed ? collapsedLines : lines;
  const textProps = {
    numberOfLines: lines ? shownLines : undefined,
    // The first count above zero wins, since later events may count lines that `numberOfLines` has
    // already cut.
    onTextLayout: ({ nativeEvent }: TextLayoutEvent) =>
      setCountedLines((count) => count || nativeEvent.lines.length),
  };
  // Both limits must be met. In a browser, a height of 60 gives 3 lines and passes 45, so the
  // button appears. A height of 40 gives 2 lines, which is enough, but stays under 45, so it
  // doesn't.
  const isLong = height !== undefined && lines >= collapsedLines && height > maxCollapsedHeight;
  return (
    <>
      <SanityBlockRenderer
        testID="read-more-content"
        content={content}
        width="full"
        textProps={textProps}
        onLayout={({ nativeEvent: { layout } }) => setHeight((known) => known ?? layout.height)}
      />
      {isLong && (
        <ReadMoreButton collapsed={collapsed} onPress={() => setFold({ given, collapsed: !collapsed })} />
      )}
    </>
  );
}
