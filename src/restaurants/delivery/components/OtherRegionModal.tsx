import { useIntl } from 'react-intl';
import LanguageSelectorModal from '@/ui/language-selector/LanguageSelectorModal';

/** Offers the change of region without which nothing can be delivered to an address abroad. */
export function OtherRegionModal({ onDismiss }: { onDismiss: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <LanguageSelectorModal
      heading={formatMessage({ id: 'deliveryOtherRegionHeading' })}
      primaryText={formatMessage({ id: 'deliveryOtherRegionText' })}
      onModalDismiss={onDismiss}
    />
  );
}
