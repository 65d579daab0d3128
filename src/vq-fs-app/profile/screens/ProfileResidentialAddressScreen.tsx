/*
 * Lets the guest enter a new home address and saves it with the back end. `AddressEntry` reports
 * each change into `entry`, whose validity enables the footer button. A successful save updates
 * the shared customer and, where there is one, the address in the account application, before the
 * guest is told and taken back. A failed save keeps the screen and the entry for another try.
 */
import { useState } from 'react';
import { VStack } from '@/vq-design-system/src';
import { useCustomerContext } from '../../accounts/useFetchCustomer';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { patchCustomerAddress } from '../../api/customer/customer';
import { AddressEntry } from '../../application/address/AddressEntry';
import type { AddressResult } from '../../application/address/search/useAddressSearchSheet';
import { CANADA } from '../../application/model/kycAddress';
import { updateResidentialAddress } from '../../application/store/applicationStore';
import { useKycApplication } from '../../application/store/kycApplicationContext';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useProfileAddressManualAccess } from '../../flags/flagHooks';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { SettingsScreen } from '../components/SettingsScreen';
import { addressMapAPI } from '../model/addressMapAPI';

export function ProfileResidentialAddressScreen() {
  const copy = getCopy().profileAddressScreen;
  const navigation = useFsNavigation();
  const toast = useToast();
  const { setCustomer } = useCustomerContext();
  // This store belongs to the account application and is separate from the customer, so a change
  // of address has to reach both.
  const { store, dispatch } = useKycApplication();
  const { profileAddressManualAccess } = useProfileAddressManualAccess();
  // Undefined until something is entered, which keeps the save button disabled.
  const [entry, setEntry] = useState<AddressResult>();
  const [isSaving, setIsSaving] = useState(false);

  const save = () => {
    // Looks only for an entry, not at its validity; an invalid one is held back by the disabled
    // button.
    if (!entry) return;
    setIsSaving(true);
    // The body leaves out the country and an empty unit number, while the store below receives
    // `entry.data` whole.
    accepted(patchCustomerAddress(addressMapAPI(entry.data))).then(
      (customer) => {
        // Other screens show different terms for Quebec.
        setCustomer(customer);
        // The store of the account application still has the old address, and would send it with the next
        // application.
        if (store.residentialAddress) dispatch(updateResidentialAddress({ currentAddress: entry.data }));
        toast.success({ message: copy.saved });
        // The guest may have left while the request ran; going back then would close whichever
        // screen is open by now.
        if (navigation.isFocused()) navigation.goBack();
      },
      (error: unknown) => {
        logFsFailure('The address was not changed')(error);
        toast.caution({ message: copy.failed });
        // Reset only on failure, so that the guest can try again. After a success the screen stays
        // in its loading state until it is left.
        setIsSaving(false);
      },
    );
  };

  // The frame's footer is switched on here with `noFooter={false}`, as this screen has something
  // to save. Only addresses in Canada are offered, and typing one in by hand depends on a flag.
  return (
    <SettingsScreen
      title={copy.headerTitle}
      testID={getTestID('profile-address-screen')}
      noFooter={false}
      footerButtonText={copy.save}
      disableFooterButton={!entry?.isValid}
      isLoading={isSaving}
      onFooterButtonPress={save}
    >
      <VStack space="4.5">
        <Intro title={copy.title}>{copy.text}</Intro>
        <AddressEntry
          label={copy.newAddress}
          countries={[CANADA]}
          canEnterManually={profileAddressManualAccess}
          value={entry}
          onChange={setEntry}
        />
      </VStack>
    </SettingsScreen>
  );
}
