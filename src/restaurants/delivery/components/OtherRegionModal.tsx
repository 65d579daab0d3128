import { useIntl } from 'react-intl';
import { ISOs, RegionToISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import type { Region } from '@/core/locale/localeTables';
import LanguageSelectorModal from '@/ui/language-selector/LanguageSelectorModal';

interface OtherRegionModalProps {
  /** The address's, in two or three letters. */
  country: string | null | undefined;
  onDismiss: () => void;
}

/** Offers the change of region without which nothing can be delivered to an address abroad. */
export function OtherRegionModal({ country, onDismiss }: OtherRegionModalProps) {
  const { formatMessage } = useIntl();
  const { supportedLocales } = useLocale();
  const isThere = (region: Region) => RegionToISOs[region] === ISOs[country ?? ''];
  const isServed = supportedLocales.some(({ region }) => isThere(region));
  return (
    <LanguageSelectorModal
      heading={formatMessage({ id: 'deliveryOtherRegionHeading' })}
      primaryText={formatMessage({ id: 'deliveryOtherRegionText' })}
      regionFilter={isServed ? isThere : undefined}
      onModalDismiss={onDismiss}
    />
  );
}
