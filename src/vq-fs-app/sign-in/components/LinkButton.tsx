import { Pressable, Text } from '@/vq-design-system/src';

/** A link on a line of its own, large enough for a thumb. */
export const LinkButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    minHeight={44}
    justifyContent="center"
    alignSelf="flex-start"
  >
    <Text variant="linkMd" underline>
      {label}
    </Text>
  </Pressable>
);
