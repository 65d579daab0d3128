/*
 * Shows the issues within one support topic and sends the guest on to the page that fits the
 * chosen one. `useSupportTopic` supplies the topic's group and the ids from the route. The page
 * flattens the group's issues into plain entries for the view, and gets the chosen entry back
 * through `onSelectSubcategory`.
 */
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Text } from '@/universal-components';
import { LoadingView } from '../../components/pageStates';
import { ArrowButton } from '../../screens/account/ArrowButton';
import { PageHeading, SupportShell } from '../components/layout';
import { SupportDataFailure } from '../components/SupportDataFailure';
import { useSupportTopic } from '../useSupportTopic';

interface SubcategoryEntry {
  _id: string;
  name: string;
  /**
   * True leads to the choice of an order first, false straight to the form. A missing value in the
   * data counts as false.
   */
  supportSubcategoryForwardToOrders: boolean;
}

/**
 * Links back to all topics; the current topic follows as plain text.
 */
export const SubcategoryBreadcrumbs = ({ currentSectionName }: { currentSectionName: string }) => (
  <Text variant="copyTwo">
    <LinkBase to={routes.supportCategories} variant="copyTwo" isInline isUnderlined>
      {useIntl().formatMessage({ id: 'supportTopicsAll' })}
    </LinkBase>
    {` / ${currentSectionName}`}
  </Text>
);

interface SupportV2CategoryViewProps {
  pageTitle: string;
  subcategories: readonly SubcategoryEntry[];
  onSelectSubcategory?: (entry: SubcategoryEntry) => void;
}

/**
 * Knows nothing of routes or loading: it draws the entries it is given and reports the pressed
 * one. Without a handler a press does nothing.
 */
export const SupportV2CategoryView = ({
  pageTitle,
  subcategories,
  onSelectSubcategory = noop,
}: SupportV2CategoryViewProps) => (
  <Box>
    <PageHeading testID="page-heading" accessibilityLiveRegion="polite">
      {pageTitle}
    </PageHeading>
    {subcategories.map((entry) => (
      <ArrowButton key={entry._id} onPress={() => onSelectSubcategory(entry)}>
        {entry.name}
      </ArrowButton>
    ))}
  </Box>
);

export function SupportV2CategoryPage() {
  const { formatMessage } = useIntl();
  const { linkTo } = useNavigation();
  const { categoryId, orderId, group, hasTopics, isSupportDataLoading } = useSupportTopic();
  if (isSupportDataLoading) return <LoadingView />;
  // With topics at hand, the link names one that isn't among them, and the failure view offers the
  // whole list; without them it offers to load again.
  if (!group) return <SupportDataFailure hasTopics={hasTopics} />;

  const category = group.name?.locale ?? '';
  // Carries the topic on in the query: issue "b" of category "a" opens its page with `categoryId`
  // "a" and `subcategoryId` "b". The order, if the guest came from one, goes along so that the
  // orders page can show it first.
  const open = ({ _id, supportSubcategoryForwardToOrders }: SubcategoryEntry) => {
    const page = supportSubcategoryForwardToOrders ? routes.supportOrders : routes.supportForm;
    linkTo(outsidePath(appendObjectToQueryString(page, { categoryId, subcategoryId: _id, orderId })));
  };
  return (
    <>
      <SubcategoryBreadcrumbs currentSectionName={category} />
      <SupportV2CategoryView
        pageTitle={formatMessage({ id: 'supportSubcategoryTitle' }, { category })}
        subcategories={(group.supportSubcategories ?? []).map((issue) => ({
          _id: issue._id,
          name: issue.name?.locale ?? '',
          supportSubcategoryForwardToOrders: issue.supportSubcategoryForwardToOrders ?? false,
        }))}
        onSelectSubcategory={open}
      />
    </>
  );
}

export const SupportCategory = () => (
  <SupportShell>
    <SupportV2CategoryPage />
  </SupportShell>
);
