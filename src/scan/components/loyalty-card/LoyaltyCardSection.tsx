import { useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { Box, Button, Text, VStack } from '@/vq-design-system/src';
import { generateCardIdLabel } from '../../model/cardNumber';
import { CardDeactivationModal } from './CardDeactivationModal';
import { MobilePass } from './MobilePass';
import { Registration } from './Registration';

/** The loyalty card's number, and what can be done with the card. */
export function LoyaltyCardSection() {
  const { formatMessage } = useIntl();
  const { activeCard } = useLoyaltyActiveCard();
  const [modal, setModal] = useState<'register' | 'deactivate'>();
  const { logNavigationClick } = useMParticleContext();
  const close = () => setModal(undefined);
  const register = () => {
    logNavigationClick(CustomEventNames.BUTTON_CLICK_REGISTER_PHYSICAL_CARD);
    setModal('register');
  };
  return (
    <>
      {activeCard && (
        <VStack p="4" space="3" bg="surface_2" borderRadius="md" borderWidth={1} borderColor="secondary_5">
          <Box>
            <Text variant="bodyS" color="secondary_1">
              {formatMessage({ id: 'yourKelmsRewardsNumber' })}
            </Text>
            <Text variant="headingS" selectable testID="loyalty-card-number">
              {generateCardIdLabel(activeCard.cardId)}
            </Text>
            <MobilePass />
          </Box>
          <Button variant="secondary" size="regular" onPress={register}>
            {formatMessage({ id: 'registerYourPhysicalCard' })}
          </Button>
          <Button variant="tertiary" size="regular" onPress={() => setModal('deactivate')}>
            {formatMessage({ id: 'physicalCardLost' })}
          </Button>
        </VStack>
      )}
      {modal === 'register' && (
        <Modal
          backgroundColor={Styles.color.white}
          onDismiss={close}
          mParticleEventData={{ modalAppearanceEventMessage: 'Register Rewards Card' }}
        >
          <Registration onRegistered={close} />
        </Modal>
      )}
      {modal === 'deactivate' && <CardDeactivationModal onDismiss={close} />}
    </>
  );
}
