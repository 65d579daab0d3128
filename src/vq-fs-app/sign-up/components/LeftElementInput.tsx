import { Text } from '@/vq-design-system/src';

/** A fixed caption at the left edge of a text field. */
export const LeftElementInput = ({ caption }: { caption: string }) => (
  <Text variant="bodyMd" color="secondary_2" pl="1">
    {caption}
  </Text>
);
