/*
 * Provides the known addresses, taken from the application in memory if it has one and requested
 * otherwise.
 */
import { accepted } from '../../api/answers';
import { MoveInTimeFrame } from '../model/applicationEnums';
import type { KycAddress } from '../model/kycAddress';
import { getKYCApplication } from '../model/kycApi';
import { useKYCAddress } from '../store/kycApplicationContext';

export type KnownAddresses = Partial<KycAddress> & { previousAddress?: KycAddress };

export function useAddress() {
  const stored = useKYCAddress();

  async function loadAddress(): Promise<KnownAddresses> {
    if (!stored) return accepted(getKYCApplication());
    const { currentAddress, previousAddress } = stored;
    // Fills in a missing time frame: a previous address with a building number implies a move
    // within the last year, and anything else implies a longer stay. A stored time frame takes
    // precedence.
    const implied = previousAddress?.buildingNumber
      ? MoveInTimeFrame.LESS_THAN_ONE_YEAR
      : MoveInTimeFrame.OVER_ONE_YEAR;
    return { ...currentAddress, previousAddress, moveInTimeFrame: currentAddress.moveInTimeFrame ?? implied };
  }
  return { loadAddress };
}
