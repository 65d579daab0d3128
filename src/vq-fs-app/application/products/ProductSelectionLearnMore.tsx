import { Icons, Pressable, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useInAppLink } from '../components/useInAppLink';

export function ProductSelectionLearnMore() {
  const { text, link } = getCopy().learnMore;
  const open = useInAppLink(link);
  return (
    <Pressable accessibilityRole="link" flexDirection="row" alignItems="center" minHeight={48} onPress={open}>
      <Text variant="labelMd" color="base.alwaysRed">
        {text}
      </Text>
      <Icons.ChevronRight color="base.alwaysRed" />
    </Pressable>
  );
}
