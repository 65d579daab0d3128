/*
 * Builds the support form page for the topic, and perhaps the order, that the guest came with. The
 * page waits for the topic and the sign-in state, then shows the refund notice, the topic's
 * answers and the form. On submit it joins the typed values with the topic, order, language and
 * platform, opens the case and logs it. The state of that request flows back into the form as
 * props and into the feedback above its button.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { platform } from '@/core/config/environment';
import { formatDateObject } from '@/core/forms/dateOfBirth';
import { useLocale } from '@/core/locale/intlContext';
import { useOrderDetails } from '@/orders/accessors/useOrderDetails';
import { useRefundEligibility } from '@/orders/support/useRefundEligibility';
import { Accordion, AccordionItem } from '@/ui/accordion/Accordion';
import { Text, VStack } from '@/universal-components';
import { useAuthContext } from '../../../authContext';
import { FormLoadingView } from '../../../components/pageStates';
import { PageHeading, SupportAlertBox, SupportShell } from '../../components/layout';
import { SupportDataFailure } from '../../components/SupportDataFailure';
import { blankSupportForm, type SupportFormValues } from '../../model/supportForm';
import { type SupportIssue, useSupportTopic } from '../../useSupportTopic';
import { CreateSupportCaseFeedback } from './CreateSupportCaseFeedback';
import { useKnowledgeForceCaseCreation, useKnowledgeForceCaseCreationLogging } from './caseCreation';
import { SupportV2FormView } from './SupportV2FormView';
import { useOrderTimeTimezone } from './useOrderTimeTimezone';

/** Says why there is no refund. The guest can still send the form. */
function RefundNotice({ orderId }: { orderId: string }) {
  const { isDeterminingRefundEligibility, refundIneligibilityReason } = useRefundEligibility({ orderId });
  // Nothing shows while the check runs, nor when it ends without a reason.
  if (isDeterminingRefundEligibility || !refundIneligibilityReason) return null;
  return <SupportAlertBox testId="refund-ineligibility">{refundIneligibilityReason}</SupportAlertBox>;
}

/**
 * Lists the topic's questions, each opening to its answer. The analytics event is logged on
 * opening only, and only for questions that have one.
 */
function Answers({ issue }: { issue: SupportIssue }) {
  const { logEvent } = useMParticleContext();
  return (
    <Accordion>
      {issue.supportSubcategoryFaqs?.map(
        ({ supportFaqTitle, supportFaqContent, supportFaqMParticleEvent: event }) => (
          <AccordionItem
            key={supportFaqTitle?.locale}
            title={supportFaqTitle?.locale ?? ''}
            onInteract={(isOpen) => isOpen && event && logEvent(event, EventTypes.Other)}
          >
            <SanityBlockRenderer content={supportFaqContent?.localeRaw} />
          </AccordionItem>
        ),
      )}
    </Accordion>
  );
}

export function SupportV2FormPage() {
  const { formatMessage } = useIntl();
  const { language } = useLocale();
  const { user, isAuthenticated, loading: isAuthLoading } = useAuthContext();
  // `issue` is undefined both while the topics load and when the ids match none of them, so the
  // two cases are told apart below.
  const { categoryId, subcategoryId, orderId, group, issue, hasTopics, isSupportDataLoading } =
    useSupportTopic();
  const { order } = useOrderDetails(orderId);
  const { orderTimeTimezone } = useOrderTimeTimezone(order);
  // `progress` keeps `createCaseState` and `caseReferenceNumber`, the two values that are spread
  // into the form view below.
  const { createSupportCase, createCaseError, ...progress } = useKnowledgeForceCaseCreation();
  const { logSupportFormSubmission } = useKnowledgeForceCaseCreationLogging();
  // This must stay below the hooks, which have to run in the same order on every render. Past this
  // point `issue` is defined, and `submit` relies on that.
  if (!issue)
    return isSupportDataLoading ? <FormLoadingView /> : <SupportDataFailure hasTopics={hasTopics} />;
  // A known user keeps the form on screen while the sign-in state reloads. Swapping in the loading
  // view then would unmount the form and lose what was typed.
  if (isAuthLoading && !user) return <FormLoadingView />;

  const submit = async (formData: SupportFormValues) => {
    // The consent flag and the date parts are taken out because they aren't sent as they are: the
    // date goes out as `orderTime`, and the consent isn't part of the case.
    const { agreesToTermsOfService, orderDateTime, email, ...typed } = formData;
    // Values from a known order fill the gaps. Its time replaces the date fields, while a store
    // picked in the form wins over the order's store: an empty `restaurantId` falls through `||`
    // to `order.cart.storeId`.
    const caseRefNumber = await createSupportCase({
      ...typed,
      email: email.trim(),
      categoryId,
      subcategoryId,
      issueId: issue.knowledgeForceIssueId,
      orderId,
      orderTime: order ? orderTimeTimezone : formatDateObject(orderDateTime),
      restaurantId: typed.restaurantId || order?.cart.storeId,
      language,
      platform: platform(),
    });
    // A failed request resolves to null instead of throwing, so only opened cases are logged.
    if (caseRefNumber) logSupportFormSubmission({ userIssue: issue, formData, caseRefNumber });
  };

  // The service mode is asked for only when the topic wants it and no order is named.
  return (
    <VStack space="4">
      <PageHeading testID="page-heading">{issue.name?.locale}</PageHeading>
      {orderId && isAuthenticated && <RefundNotice orderId={orderId} />}
      {Boolean(issue.supportSubcategoryFaqs?.length) && <Answers issue={issue} />}
      <SupportV2FormView
        {...progress}
        initialValues={{
          ...blankSupportForm,
          name: user?.details.name ?? '',
          email: user?.details.email ?? '',
        }}
        orderDate={order ? new Date(order.createdAt) : undefined}
        showRestaurantSelector={Boolean(group?.showRestaurantSelector)}
        showServiceModeSelector={Boolean(issue.supportSubcategoryServiceModeSelector) && !orderId}
        onSubmit={submit}
        feedback={
          <VStack space="1">
            <CreateSupportCaseFeedback
              createCaseState={progress.createCaseState}
              createCaseErrorMessage={createCaseError}
            />
            {progress.caseReferenceNumber && (
              <Text textAlign="center" selectable>
                {formatMessage({ id: 'caseReference' }, { caseId: progress.caseReferenceNumber })}
              </Text>
            )}
          </VStack>
        }
      />
    </VStack>
  );
}

/**
 * The shell wraps the whole page, so it also surrounds the loading and failure views.
 */
export const SupportForm = () => (
  <SupportShell>
    <SupportV2FormPage />
  </SupportShell>
);
