import { accepted, statusOf } from '../../api/answers';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { KYCMethodFailure } from '../../sign-up/model/signUpConstants';
import { KYCState } from '../model/applicationEnums';
import { getKYCStatus, postKYCCheck } from '../model/kycApi';
import type { Product } from '../model/stepLists';
import { updateKycStatus } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';

/** The back end's answer while it has no photos to check. */
const NO_PHOTOS = 409;

/** The check that the back end runs on the photos, for the screens that wait for it. */
export function useIdentityCheck(product: Product) {
  const navigation = useFsNavigation();
  const { dispatch } = useKycApplication();

  function showFailure(flow: KYCMethodFailure) {
    if (navigation.isFocused()) navigation.navigate('KYCFailureScreen', { ...product, flow });
  }

  async function read() {
    const record = await accepted(getKYCStatus());
    dispatch(updateKycStatus(record));
    return record;
  }

  async function start() {
    const { status } = await read();
    if (status === KYCState.inProgress || status === KYCState.cleared) return;
    await accepted(postKYCCheck()).catch((error: unknown) => {
      if (statusOf(error) !== NO_PHOTOS) throw error;
      showFailure(KYCMethodFailure.ONFIDO);
    });
  }

  /** Leaves for the failure screen if the check has gone wrong. */
  async function check() {
    const record = await read();
    if (record.status === KYCState.failed) showFailure(KYCMethodFailure.ONFIDO);
    if (record.status === KYCState.rejected) showFailure(KYCMethodFailure.OnfidoStatus);
    return record;
  }

  return { start, check };
}
