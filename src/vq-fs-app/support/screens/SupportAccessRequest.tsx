/*
 * Asks the guest whether the support line may have access to the account, and sends the answer
 * together with the `sessionHash` and `channel` from the route. Both buttons go through `answer`,
 * which leaves for home first and doesn't wait for the back end. A failed delivery is logged, not
 * shown.
 */
import { HStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { verifyIVR } from '../../api/customer/support';
import { Outcome } from '../../components/content/Outcome';
import { CTAButton } from '../../components/controls/CTAButton';
import { getTestID } from '../../components/getTestID';
import { Footer } from '../../components/screen/Footer';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { VerificationPicture } from '../components/VerificationPicture';

export function SupportAccessRequest() {
  const copy = getCopy().supportAccessRequest;
  const navigation = useFsNavigation();
  // The parameters are optional. Without them the answer carries an empty `sessionHash` and an
  // undefined `channel`.
  const { sessionHash = '', channel } = useFsParams('SupportAccessRequest');

  // A link opens this screen alone, and back from home must not ask again.
  const leave = () => navigation.popTo('home');
  // Each button passes one key, so the body holds either `accept: true` or `reject: true`. The
  // screen may be gone before the request settles, which is why the failure handler touches none
  // of its state.
  const answer = (choice: { accept: true } | { reject: true }) => {
    leave();
    accepted(verifyIVR({ sessionHash, channel, ...choice })).catch(
      logFsFailure('The answer to a request for support access was not delivered'),
    );
  };

  const footer = (
    <Footer>
      <HStack space="3">
        <CTAButton
          flex={1}
          variant="secondary"
          label={copy.rejectButtonText}
          testID={getTestID('support-access-request-reject-btn')}
          onPress={() => answer({ reject: true })}
        />
        <CTAButton
          flex={1}
          label={copy.acceptButtonText}
          testID={getTestID('support-access-request-accept-btn')}
          onPress={() => answer({ accept: true })}
        />
      </HStack>
    </Footer>
  );
  // The header's back button goes home as well, but sends no answer, neither accept nor reject.
  return (
    <Screen header={<Header title={copy.title} navigateBack={leave} />} footer={footer}>
      <Outcome
        picture={
          <VerificationPicture width={215} height={200} testID={getTestID('ivr-verification-image')} />
        }
        title={copy.subtitle}
        message={copy.bodyText}
      />
    </Screen>
  );
}
