import { useApolloClient } from '@apollo/client/react';
import { GetSupportDataDocument } from '@/api/content/generated/support';
import noop from '@/core/utils/noop';
import { LoadFailedView } from '@/identity/components/pageStates';
import { useFeaturesContext } from '@/menu/featuresContext';

/** Stands in for a support page whose topics didn't come. */
export function SupportDataFailure() {
  const client = useApolloClient();
  const { featureSupportDataId, refetchFeatures } = useFeaturesContext();
  // After another failure this view stays.
  const retry = () => client.refetchQueries({ include: [GetSupportDataDocument] }).catch(noop);
  return <LoadFailedView onRetry={featureSupportDataId ? retry : refetchFeatures} />;
}
