import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useSetLoyaltyDonationUpchargeMutation } from '@/api/main/generated/loyaltyCard.hooks';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useToast } from '@/ui/toasts/toastContext';
import { RoundUpToggle } from '../../components/RoundUpToggle';
import { useLoyaltyActiveCard } from '../../useLoyaltyActiveCard';

/** The choice is kept on the loyalty card, from which the servers round up each order. */
export function RoundUpSetting() {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const isOffered = useFlag(LaunchDarklyFlag.ENABLE_VQ_ROUND_UP);
  const { activeCard, refetchActiveCard } = useLoyaltyActiveCard();
  const [setDonation] = useSetLoyaltyDonationUpchargeMutation();
  const [failures, setFailures] = useState(0);

  const [save, isSaving] = useBusyAction((cardId: string, donationUpcharge: boolean) =>
    setDonation({ variables: { cardId, donationUpcharge } }).catch(async (error) => {
      // The server may have saved the change although the request failed.
      await refetchActiveCard();
      setFailures((count) => count + 1);
      toast.issueError(
        formatMessage({ id: isRefusal(error) ? 'updateInfoError' : 'scanAndPayChangeFailed' }),
      );
    }),
  );

  if (!isOffered || !activeCard) return null;
  return (
    <RoundUpToggle
      // The switch reads `donationStatus` only when it mounts, so a failure mounts it anew.
      key={`${activeCard.cardId} ${failures}`}
      donationStatus={activeCard.donationUpcharge}
      disabled={isSaving}
      roundUpUpdate={(isOn) => save(activeCard.cardId, isOn)}
    />
  );
}
