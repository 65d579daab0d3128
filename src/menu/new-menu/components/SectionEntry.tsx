/*
 * Draws one menu row as a single button, so a press on the picture or on either text runs onPress.
 * It keeps no state; the title also fills in the picture's alt text.
 */
import { useIntl } from 'react-intl';
import { Column, Image, Pressable, Text } from '@/vq-design-system/src';

const IMAGE_SIDE = 72;

interface SectionEntryProps {
  title: string;
  /**
   * Without it, the title stands alone in the column.
   */
  subtitle?: string;
  imageSrc: string;
  onPress: () => void;
}

export function SectionEntry({ title, subtitle, imageSrc, onPress }: SectionEntryProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      columnGap="4"
      py="2"
    >
      <Image
        source={{ uri: imageSrc }}
        alt={formatMessage({ id: 'imageForTitle' }, { title })}
        width={IMAGE_SIDE}
        height={IMAGE_SIDE}
        borderRadius={12}
      />
      <Column flex={1}>
        <Text variant="headingMd">{title}</Text>
        {subtitle && (
          <Text variant="bodyS" color="secondary_1">
            {subtitle}
          </Text>
        )}
      </Column>
    </Pressable>
  );
}
