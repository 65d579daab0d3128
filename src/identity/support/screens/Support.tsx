import { useIntl } from 'react-intl';
import { useLocalization } from '@/core/locale/localizationContext';
import { routes } from '@/core/navigation/routes';
import { LoadingView } from '@/identity/components/pageStates';
import { ArrowLink } from '@/identity/screens/account/ArrowLink';
import { useSupportData } from '@/orders/support/useSupportData';
import { Box } from '@/universal-components';
import { NeedHelpHeading, SupportShell } from '../components/layout';
import { SupportDataFailure } from '../components/SupportDataFailure';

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
  if (isSupportDataLoading) return <LoadingView />;
  if (!supportCategoryGroups?.length) return <SupportDataFailure />;
  return (
    <>
      <NeedHelpHeading mt="2">{formatMessage({ id: 'whatDoYouNeedHelpWith' })}</NeedHelpHeading>
      <SupportV2CategoriesView
        categoryGroups={supportCategoryGroups.map(({ _id, name }) => ({ _id, name: name?.locale ?? '' }))}
      />
    </>
  );
}

export const Support = () => (
  <SupportShell variant="landing" title={useLocalization().getLocalizedStringById('support')}>
    <SupportV2CategoriesPage />
  </SupportShell>
);
