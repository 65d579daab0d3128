/*
 * Offers the choice of reward tier in two forms: a screen with a title and a sign-in guard, where
 * the close button is turned off, and the bare modal with its defaults.
 */
import { useIntl } from 'react-intl';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { RewardTierSelectionModal } from './RewardTierSelectionModal';

export function RewardSelection() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen title={formatMessage({ id: 'rewards' })} variant="standard" noScrollView>
      <AuthRequired>
        <RewardTierSelectionModal hasCloseButton={false} />
      </AuthRequired>
    </BaseScreen>
  );
}

/** For a navigator that draws no header. */
export const KelmsRewardSelection = () => <RewardTierSelectionModal />;
