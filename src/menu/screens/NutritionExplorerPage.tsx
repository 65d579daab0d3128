/*
 * Shows the nutrition explorer in a standard screen frame. The inner component asks for the page
 * content and shows loading, failure or the widget found in the answer.
 */
import { useIntl } from 'react-intl';
import { useGetNutritionExplorerWidgetsQuery } from '@/api/content/generated/nutritionExplorer.hooks';
import noop from '@/core/utils/noop';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { ScrollView } from '@/vq-design-system/src';
import { MenuListLoading, MenuLoadFailed } from '../components/placeholders';
import { NutritionExplorerWidget } from '../nutrition/explorer/NutritionExplorerWidget';

function Explorer() {
  // With `no-cache` the answer is neither read from the query cache nor written to it.
  const { data, loading, refetch } = useGetNutritionExplorerWidgetsQuery({ fetchPolicy: 'no-cache' });
  // The first widget that has a `menu` key wins, whichever page it is on; pages without widgets
  // count as empty lists.
  const widget = data?.allStaticPage.flatMap(({ widgets }) => widgets ?? []).find((each) => 'menu' in each);
  // Must precede the next check, since an unanswered query has no widget either and would show as
  // failed.
  if (loading) return <MenuListLoading />;
  if (!widget) return <MenuLoadFailed onRetry={() => void refetch().catch(noop)} />;
  return (
    <ScrollView>
      <NutritionExplorerWidget {...widget} />
    </ScrollView>
  );
}

export function NutritionExplorerPage() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen title={formatMessage({ id: 'nutritionalInformation' })} variant="standard" noScrollView>
      <UclWrapper>
        <Explorer />
      </UclWrapper>
    </BaseScreen>
  );
}
