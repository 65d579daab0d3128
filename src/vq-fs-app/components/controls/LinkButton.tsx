import { Pressable, Text } from '@/vq-design-system/src';

interface LinkButtonProps {
  label: string;
  isCentred?: boolean;
  role?: 'button' | 'link';
  onPress: () => void;
}

/** Looks like a link, stands on a line of its own, and is high enough for a finger. */
export const LinkButton = ({ label, isCentred, role = 'button', onPress }: LinkButtonProps) => (
  <Pressable
    accessibilityRole={role}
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
