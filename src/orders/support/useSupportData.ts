/*
 * Reads the support topics under the id that the features context supplies, and returns their
 * parts one by one. The parts are undefined until the data has arrived. The same data also goes to
 * the error context, once loading has ended and again when it changes.
 */
import { useEffect } from 'react';
import { useGetSupportDataQuery } from '@/api/content/generated/support.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import { useErrorContext } from '@/core/errors/errorContext';

/** The topics and questions of support, as the editors keep them. */
export function useSupportData() {
  const { featureSupportDataId, featureIdsLoading } = useFeaturesContext();
  const { setSanityDataRef } = useErrorContext();
  // The query is skipped until the id is known, and a skipped query doesn't count as loading. That
  // is why isSupportDataLoading also includes the loading of the ids.
  const { data, loading } = useGetSupportDataQuery({
    variables: { supportDataId: featureSupportDataId ?? '' },
    skip: !featureSupportDataId,
  });
  useEffect(() => {
    if (data && !loading) setSanityDataRef(data);
  }, [data, loading, setSanityDataRef]);

  const support = data?.SupportData;
  return {
    supportCategoryGroups: support?.supportCategoryGroups,
    orderingIssuesCategoryGroup: support?.orderingIssuesCategoryGroup,
    deliveryMissingItemsSubcategory: support?.deliveryMissingItemsSubcategory,
    deliveryNeverArriveSubcategory: support?.deliveryNeverArriveSubcategory,
    supportDataFaqs: support?.supportDataFaqs,
    isSupportDataLoading: featureIdsLoading || loading,
  };
}
