/*
 * Lets a reader jump within a page. An anchor registers its native view under a formatted name in
 * the anchor context, and the table of contents asks the same context to scroll to that name. Both
 * sides must use `formatLocaleAnchorName`, or the link and its target won't match.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import Styles from '@/ui/legacy-styles/styles';
import { Pressable, Stack, Text } from '@/universal-components';
import { useAnchorContext } from '../anchorContext';
import { formatLocaleAnchorName, type PageWidget, WidgetType } from '../model/staticPages';

/**
 * Draws nothing visible. Without `collapsable={false}` Android may drop the empty view from the
 * native tree, and there would be no position to scroll to. React calls the ref with null when the
 * view goes away, so the context hears of that too.
 */
export function AnchorWidget({ id }: { id: string }) {
  const anchors = useAnchorContext();
  return (
    <View
      collapsable={false}
      {...hiddenAccessibilityPlatformProps}
      ref={(element) => anchors?.registerTarget(formatLocaleAnchorName(id), element as View | null)}
    />
  );
}

/** The page's table of contents. */
export function AnchorLinksWidget({ widgets }: { widgets: readonly PageWidget[] }) {
  const anchors = useAnchorContext();
  // Remembers the last pressed link for the underline only; scrolling by hand doesn't change it.
  const [pressedName, setPressedName] = useState<string>();
  const press = (name: string) => {
    setPressedName(name);
    anchors?.scrollToTarget(formatLocaleAnchorName(name));
  };
  return (
    <Stack
      direction={{ base: 'column', md: 'row' }}
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      width="83%"
      py="$2"
      borderTopWidth={2}
      borderBottomWidth={2}
      borderColor={Styles.color.grey.five}
    >
      {widgets
        .filter(({ _type, anchorName }) => _type === WidgetType.ANCHOR && anchorName?.locale)
        .map(({ _key, anchorName }) => {
          // The filter has already dropped anchors without a name, so the fallback only satisfies
          // the type.
          const name = anchorName?.locale ?? '';
          return (
            <Pressable
              key={_key}
              accessibilityRole="link"
              minHeight="44px"
              px="$2"
              justifyContent="center"
              onPress={() => press(name)}
            >
              <Text bold color={Styles.color.primary} underline={name === pressedName}>
                {name}
              </Text>
            </Pressable>
          );
        })}
    </Stack>
  );
}
