/*
 * Shows the chosen recipient as a chip with an optional picture, the name and a button that
 * removes the person. The button disappears while the composer is locked, so the recipient can't
 * be changed then.
 */
import { HStack, Image, Text } from '@/vq-design-system/src';
import { Avatar } from '../../components/avatars/Avatar';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getCopy } from '../../copy/copy';
import { useComposerLock } from '../composerLock';
import { getAliasType } from '../model/people/aliasType';
import { formatHandle } from '../model/people/recipients';

interface ContactPersonChipProps {
  avatar: string | null;
  name: string;
  isNewUser: boolean;
  onClear: () => void;
}

/**
 * Exported because the tile under the chip keeps a gap of this height free for it. The two must
 * stay equal.
 */
export const CHIP_HEIGHT = 40;

function ChipAvatar({ avatar, name, isNewUser }: Omit<ContactPersonChipProps, 'onClear'>) {
  // For a new user the name may be contact details instead of an alias, and those give no sensible
  // initials, so no avatar is drawn.
  if (isNewUser && getAliasType(name).type !== 'alias') return null;
  if (avatar === null) return <Avatar size="XS" userName={name} />;
  return <Image source={{ uri: avatar }} alt="" width={24} height={24} borderRadius="full" />;
}

export const ContactPersonChip = ({ onClear, ...person }: ContactPersonChipProps) => (
  <HStack
    height={CHIP_HEIGHT}
    px="3"
    space="2"
    alignItems="center"
    borderWidth={1}
    borderColor="secondary_4"
    borderRadius="full"
    flexShrink={1}
  >
    <ChipAvatar {...person} />
    <Text variant="labelMd" numberOfLines={1} flexShrink={1}>
      {formatHandle(person.name)}
    </Text>
    {!useComposerLock() && (
      <PressableIcon
        variant="Close"
        accessibilityLabel={getCopy().p2pComposer.removeRecipient}
        onPress={onClear}
      />
    )}
  </HStack>
);
