/*
 * Renders one answer on the confirmation screen as a heading with its value below, and beside the
 * heading either an edit button or an info icon. The caller picks between the two with
 * showInfoIcon, and only the handler that belongs to the control on show can run.
 */
import { Box, Button, HStack, Text } from '@/vq-design-system/src';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getCopy } from '../../copy/copy';

interface InfoProps {
  heading: string;
  label: string;
  /**
   * May be left out: the edit button still shows, but pressing it then does nothing.
   */
  onEditPress?: () => void;
  /** In the edit button's place, for what can't be changed here. */
  showInfoIcon?: boolean;
  /**
   * Used only when showInfoIcon is set.
   */
  onInfoIconPress?: () => void;
}

/**
 * Both controls carry the heading in their accessibility label, because several rows would
 * otherwise offer buttons that sound the same. The heading "Name" gives "Edit, Name", and the
 * tests find the button by that text.
 */
export function Info({ heading, label, onEditPress, showInfoIcon, onInfoIconPress }: InfoProps) {
  const copy = getCopy().confirmYourInformationScreen;
  return (
    <Box pt="1" pb="3">
      <HStack alignItems="center" justifyContent="space-between" minHeight={44} space="2">
        <Text variant="labelMd" flexShrink={1}>
          {heading}
        </Text>
        {showInfoIcon ? (
          <PressableIcon
            variant="Info"
            accessibilityLabel={`${heading}. ${copy.whyLocked}`}
            onPress={onInfoIconPress}
          />
        ) : (
          <Button
            variant="tertiary"
            size="small"
            mr="-3"
            accessibilityLabel={`${copy.editLabel}, ${heading}`}
            onPress={() => onEditPress?.()}
          >
            {copy.editLabel}
          </Button>
        )}
      </HStack>
      <Text color="secondary_1">{label}</Text>
    </Box>
  );
}
