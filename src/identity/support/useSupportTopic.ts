import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useSupportData } from '@/orders/support/useSupportData';

type SupportGroup = NonNullable<ReturnType<typeof useSupportData>['supportCategoryGroups']>[number];
export type SupportIssue = NonNullable<SupportGroup['supportSubcategories']>[number];

/** What the guest has chosen on the way to the calling screen. */
export function useSupportTopic() {
  const params = useScreenParams(ROUTES.SUPPORT.FORM);
  const { supportCategoryGroups, orderingIssuesCategoryGroup, isSupportDataLoading } = useSupportData();
  // A help link may name only the order. Then the topic is "ordering issues".
  const groupId = params.categoryId ?? orderingIssuesCategoryGroup?._id;
  const [categoryId, subcategoryId, orderId] = [groupId, params.subcategoryId, params.orderId].map(
    (id) => id?.toString() || undefined,
  );
  const group = supportCategoryGroups?.find(({ _id }) => _id === categoryId);
  const issue = group?.supportSubcategories?.find(({ _id }) => _id === subcategoryId);
  const hasTopics = Boolean(supportCategoryGroups?.length);
  return { categoryId, subcategoryId, orderId, group, issue, hasTopics, isSupportDataLoading };
}
