import { useLocale } from '@/core/locale/intlContext';
import { getBarcodeRegion } from '@/scan/model/barcodes';
import { useLoyaltyActiveCard } from './useLoyaltyActiveCard';

/** The country of the guest's loyalty card, and whether the app is set to it. */
export default function useLoyaltyCardRegion() {
  const { region } = useLocale();
  const { loyaltyDetails, loading } = useLoyaltyActiveCard();
  const loyaltyRegion = getBarcodeRegion(loyaltyDetails?.barcode);
  return { loading, isInSameRegion: loyaltyRegion !== undefined && loyaltyRegion === region, loyaltyRegion };
}
