import { Pressable, Text } from '@/vq-design-system/src';

interface LinkButtonProps {
  label: string;
  isCentred?: boolean;
  onPress: () => void;
}

/** Looks like a link, stands on a line of its own, and is high enough for a finger. */
export const LinkButton = ({ label, isCentred, onPress }: LinkButtonProps) => (
  <Pressable
    accessibilityRole="button"
    alignSelf={isCentred ? 'center' : 'flex-start'}
    justifyContent="center"
    minHeight={44}
    onPress={() => onPress()}
  >
    <Text variant="linkMd" underline>
      {label}
    </Text>
  </Pressable>
);
