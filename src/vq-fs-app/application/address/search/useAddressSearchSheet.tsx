/*
 * Opens the address search in a sheet and hands the chosen address to the caller. The header and
 * footer are components that read the shared search themselves, so they follow its changes
 * although `openSheet` is called only once per opening. The search has to live in a provider above
 * the sheet for that to work.
 */
import { CTAButton } from '../../../components/controls/CTAButton';
import { PressableIcon } from '../../../components/controls/PressableIcon';
import { getTestID } from '../../../components/getTestID';
import { getCopy, Language } from '../../../copy/copy';
import { useSheet } from '../../../sheets/sheetContext';
import type { KycAddress } from '../../model/kycAddress';
import { useAddressSearch } from '../addressSearchContext';
import { AddressSheetBody } from './AddressSheetBody';

export interface AddressResult {
  data: KycAddress;
  isValid: boolean;
}

export function HeaderLeftSlot() {
  const { isSublist, onBackPress } = useAddressSearch();
  return (
    isSublist && <PressableIcon variant="ArrowLeft" testID={getTestID('arrow-left')} onPress={onBackPress} />
  );
}

/**
 * The button waits until the full address has been fetched and is valid; a selected row alone is
 * not enough.
 */
export function Footer({ onPress }: { onPress: (isValid: boolean, address?: KycAddress) => void }) {
  const { address, isValid, isLoading } = useAddressSearch();
  return (
    <CTAButton
      label={getCopy().Global.Button.Select}
      isDisabled={isLoading || !address || !isValid}
      isLoading={isLoading}
      testID={getTestID('address-footer-cta')}
      onPress={() => onPress(isValid, address)}
    />
  );
}

export function useAddressSearchSheet(language: Language = Language.En) {
  const { openSheet, closeSheet } = useSheet();
  const { reset } = useAddressSearch();

  // Resetting also discards a request that is still running, so its answer can't appear later.
  const abandon = () => {
    reset();
    closeSheet();
  };

  const open = (receive: (result: AddressResult) => void) => {
    const copy = getCopy().residentialAddressScreen;
    // Passes the result on before closing, and does nothing without an address.
    const handOver = (isValid: boolean, data?: KycAddress) => {
      if (!data) return;
      receive({ data, isValid });
      closeSheet();
    };
    // The search outlives the sheet, so text and results from an earlier opening would otherwise
    // still be there.
    reset();
    openSheet({
      sheetContent: {
        bodyContent: (
          <AddressSheetBody searchPlaceholder={copy.residentialAddressPlaceholder} language={language} />
        ),
        footerContent: <Footer onPress={handOver} />,
      },
      sheetProps: {
        headerProps: {
          title: copy.addressHeaderEnter,
          leftSlot: <HeaderLeftSlot />,
          rightSlot: <PressableIcon variant="Close" onPress={abandon} />,
        },
        bodyProps: { removeParentScrollView: true },
        footerProps: { _container: { shadow: 'none' } },
      },
      // A fixed height, so that the sheet doesn't jump while results change.
      sheetContainerProps: { detents: ['100%'] },
    });
  };
  return { open };
}
