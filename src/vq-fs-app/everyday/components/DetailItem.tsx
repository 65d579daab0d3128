/*
 * Shows a headline with its text in a row that can be pressed. Whether `to` is given decides the
 * action, the icon and the hint for screen readers together: a route is opened, or else the text
 * is copied.
 */
import { setStringAsync } from 'expo-clipboard';
import { Box, Icons, Pressable, Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { getCopy } from '../../copy/copy';
import type { FsRoute } from '../../navigation/routes';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';

interface DetailItemProps {
  headline: string;
  text?: string;
  /** Without a route, a press copies the text. */
  to?: FsRoute;
}

export function DetailItem({ headline, text = '', to }: DetailItemProps) {
  const navigation = useFsNavigation();
  // A failed copy is logged as a warning, and the guest sees no message. Without `text`, an empty
  // string is copied.
  const copyText = () => setStringAsync(text).catch(logFsFailure('Unable to copy', 'warn'));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={to ? undefined : getCopy().everydayAccount.copyHint}
      flexDirection="row"
      alignItems="center"
      columnGap="3"
      py="3"
      onPress={() => (to ? navigateTo(navigation, { route: to }) : copyText())}
    >
      <Box flex={1}>
        <Text variant="labelMd">{headline}</Text>
        <Text variant="bodyS" color="secondary_1">
          {text}
        </Text>
      </Box>
      {to ? <Icons.ChevronRight /> : <Icons.Copy />}
    </Pressable>
  );
}
