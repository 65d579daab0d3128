/*
 * Frames the credit account with a header that leads back or to the settings, and asks for the
 * customer once, when it mounts. The account's balances and transactions are loaded further down,
 * by `CreditAccountInfo`.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box } from '@/vq-design-system/src';
import { useFetchCustomer } from '../../accounts/useFetchCustomer';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSharedSubAccountType } from '../useSharedSubAccountType';
import { CreditAccountInfo } from './CreditAccountInfo';

export function CreditAccountScreen() {
  const navigation = useFsNavigation();
  useSharedSubAccountType();
  const { fetchCustomer } = useFetchCustomer();
  const loadCustomer = useEffectEvent(() => fetchCustomer(false));
  // `void` drops the result of `loadCustomer`, since React would take a returned value for the
  // effect's clean-up.
  useEffect(() => void loadCustomer(), []);

  return (
    <Box flex={1} backgroundColor="base.freshWhite">
      <Header
        title={getCopy().creditAccountInfo.kelmsCreditCard}
        navigateBack={navigation.goBack}
        rightIconType={RightIconEnum.Setting}
        onRightIconPress={() => navigation.navigate('creditAccountSettings')}
      />
      <CreditAccountInfo />
    </Box>
  );
}
