/*
 * Shows the guest's phone number, home address and consent to personalized offers in one card. The
 * data comes from three hooks, and the screen keeps no state of its own. The phone and address
 * rows lead to the screens that change them, while the consent is changed in place with a switch.
 */
import { Card, Switch } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { formatPhoneNumber } from '../../sign-up/model/phoneNumber';
import { ContentCell } from '../components/ContentCell';
import { SettingsScreen } from '../components/SettingsScreen';
import { useContactDetails } from '../useContactDetails';
import { useOffersConsent } from '../useOffersConsent';
import { useResidentialAddress } from '../useResidentialAddress';

export function ProfileHomeScreen() {
  const copy = getCopy().personalDetailsScreen;
  const navigation = useFsNavigation();
  // Defaults to an empty string because the number is passed through `replace` below. A leading
  // "+1" is removed there before formatting: "+14165550123" becomes "4165550123" and is shown as
  // "(416) 555-0123".
  const { userPhoneNumber = '' } = useContactDetails();
  // When the address can't be read, its whole row goes, and with it the link to change it.
  const { address, isShown: isAddressShown } = useResidentialAddress();
  // The switch shows `isGiven` and not the guest's last press, so a refused change leaves it where
  // it was. It is disabled while the hook is busy.
  const consent = useOffersConsent();

  return (
    <SettingsScreen
      title={copy.headerTitle}
      testID={getTestID('profile-screen')}
      onBackPressed={() => navigation.navigate('ProfilePreferences')}
    >
      <Card px="4">
        <ContentCell
          testID="profile-phone-number"
          title={copy.phoneNumLabel}
          value={formatPhoneNumber(userPhoneNumber.replace(/^\+1/, ''))}
          editLabel={copy.update}
          update={() => navigation.navigate('ProfileUpdatePhone')}
          hasUnderline={isAddressShown}
        />
        {isAddressShown && (
          <ContentCell
            testID="profile-residential-address"
            title={copy.addressLabel}
            value={address}
            editLabel={copy.update}
            update={() => navigation.navigate('ProfileResidentialAddress')}
          />
        )}
        <ContentCell
          testID="profile-personalized-offers"
          title={copy.offersPersonalization}
          value={copy.offersPersonalizationBody1}
          subValue={copy.offersPersonalizationBody2}
          showUpdateText={false}
          hasUnderline={false}
        >
          <Switch
            testID={getTestID('profile-personalized-offers-switch')}
            accessibilityLabel={copy.offersPersonalization}
            isChecked={consent.isGiven}
            isDisabled={consent.isBusy}
            onToggle={consent.change}
          />
        </ContentCell>
      </Card>
    </SettingsScreen>
  );
}
