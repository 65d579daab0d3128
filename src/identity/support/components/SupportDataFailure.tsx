import { useApolloClient } from '@apollo/client/react';
import { GetSupportDataDocument } from '@/api/content/generated/support';
import { useFeaturesContext } from '@/content/featuresContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { LoadFailedView } from '../../components/pageStates';

/** Stands in for a support page whose topics didn't come, or don't hold the one that a link names. */
export function SupportDataFailure({ hasTopics = false }) {
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const { featureSupportDataId, refetchFeatures } = useFeaturesContext();
  if (hasTopics) {
    const showTopics = () => navigate(routes.support, { replace: true });
    return <LoadFailedView onRetry={showTopics} retryLabel="supportTopicsAll" />;
  }
  // After another failure this view stays.
  const retry = () => client.refetchQueries({ include: [GetSupportDataDocument] }).catch(noop);
  return <LoadFailedView onRetry={featureSupportDataId ? retry : refetchFeatures} />;
}
