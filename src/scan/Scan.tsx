import { useLocalization } from '@/core/locale/localizationContext';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';

export function Scan() {
  const { getLocalizedStringById } = useLocalization();
  return (
    <BaseScreen title={getLocalizedStringById('scan')} noBackButton>
      <VStack flex={1} justifyContent="center">
        <EmptyState
          heading={getLocalizedStringById('scanHeading')}
          subheading={getLocalizedStringById('scanBody')}
        />
      </VStack>
    </BaseScreen>
  );
}
