/*
 * Opens the support pages with the list of topic groups. `SupportV2CategoriesPage` waits for the
 * data, turns each group's localised name into a plain string and passes the result to the view,
 * which links each group to its own page. A refund refusal handed over in the route's parameters
 * is shown above the list.
 */
import { useIntl } from 'react-intl';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useSupportData } from '@/orders/support/useSupportData';
import { Box } from '@/universal-components';
import { LoadingView } from '../../components/pageStates';
import { ArrowLink } from '../../screens/account/ArrowLink';
import { PageHeading, SupportAlertBox, SupportShell } from '../components/layout';
import { SupportDataFailure } from '../components/SupportDataFailure';

/**
 * The id is encoded so that it stays one segment of the path: "a/b" becomes "a%2Fb".
 */
export const SupportV2CategoriesView = ({
  categoryGroups,
}: {
  categoryGroups: readonly { _id: string; name: string }[];
}) => (
  <Box>
    {categoryGroups.map(({ _id, name }) => (
      <ArrowLink key={_id} linkPath={`${routes.supportCategories}/${encodeURIComponent(_id)}`}>
        {name}
      </ArrowLink>
    ))}
  </Box>
);

export function SupportV2CategoriesPage() {
  const { formatMessage } = useIntl();
  const { supportCategoryGroups, isSupportDataLoading } = useSupportData();
  const { refundIneligibilityReason } = useScreenParams(routes.support);
  if (isSupportDataLoading) return <LoadingView />;
  // Has to follow the loading check, or the failure would show while the groups are still on their
  // way. An empty list counts as a failure too.
  if (!supportCategoryGroups?.length) return <SupportDataFailure />;
  return (
    <>
      {refundIneligibilityReason ? (
        <SupportAlertBox testId="refund-ineligibility">{refundIneligibilityReason}</SupportAlertBox>
      ) : null}
      <PageHeading>{formatMessage({ id: 'whatDoYouNeedHelpWith' })}</PageHeading>
      <SupportV2CategoriesView
        categoryGroups={supportCategoryGroups.map(({ _id, name }) => ({ _id, name: name?.locale ?? '' }))}
      />
    </>
  );
}

export const Support = () => (
  <SupportShell>
    <SupportV2CategoriesPage />
  </SupportShell>
);
