/*
 * Draws the tile whose press is handed to the caller.
 */
import { IconTile } from '@/vq-design-system/src';

export const FSEntry = ({ onPress }: { onPress: () => void }) => (
  <IconTile name="Community" label="FSEntry" onPress={onPress} testID="FS Entry" />
);
