/*
 * Shows the support chat and tells it who the guest is. The customer comes from a shared context,
 * which a fetch on opening fills; as the chat may already be running by then, an effect passes the
 * new values on through the view's ref. Without a configured address, or after an error, a message
 * with a retry button takes the chat's place.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getServiceAddress } from '@/core/config/settings';
import { getFinancialSettings } from '@/core/mini-apps/financialServices';
import { ChatView, type ChatViewHandle } from '@/platform/chat/ChatView';
import { Box } from '@/vq-design-system/src';
import { useCustomerContext, useFetchCustomer } from '../../accounts/useFetchCustomer';
import type { Customer } from '../../api/table/customer/customer';
import { FailedState } from '../../components/content/FailedState';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getTestID } from '../../components/getTestID';
import { Screen } from '../../components/screen/Screen';
import { getCopy, getLanguage } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { CHATBOT_GREETING_ID } from '../../session/environment';

/**
 * Until the customer is there, name and email are sent as empty strings. `authenticated` is the
 * text 'true' in either case, not a boolean.
 */
const metaFieldsOf = (customer?: Customer) => ({
  name: customer ? `${customer.firstName} ${customer.lastName}` : '',
  email: customer?.email ?? '',
  authenticated: 'true',
});

export function Chatbot() {
  const copy = getCopy().supportPages;
  const language = getLanguage();
  const navigation = useFsNavigation();
  const { customer } = useCustomerContext();
  const { fetchCustomer } = useFetchCustomer();
  const [hasFailed, setHasFailed] = useState(false);
  const view = useRef<ChatViewHandle>(null);
  const address = getServiceAddress('supportChat');

  // `at(-2)` is the screen beneath this one. Being an effect event, this reads the navigation
  // state without becoming a dependency, so the load runs once for each opening.
  const loadCustomer = useEffectEvent(() => {
    // A frozen customer's request would be refused, and the refusal would close the chat.
    if (navigation.getState().routes.at(-2)?.name !== 'AccountAccess') fetchCustomer(false);
  });
  useEffect(() => loadCustomer(), []);

  // While the failure message is shown there is no view, and the calls are skipped. Nothing is
  // lost, since a retry mounts a new view that gets the current values as props.
  useEffect(() => {
    view.current?.setLanguage(language);
    if (customer) view.current?.setMetaFields(metaFieldsOf(customer));
  }, [customer, language]);

  return (
    <Screen scrolls={false} paddingX="0">
      <Box height={48} px="4" alignItems="flex-end" justifyContent="center">
        <PressableIcon
          variant="Close"
          accessibilityLabel={copy.closeChat}
          testID={getTestID('Chatbot')}
          onPress={() => navigation.goBack()}
        />
      </Box>
      {address && !hasFailed ? (
        <ChatView
          ref={view}
          address={address}
          handle={getFinancialSettings().chatbotHandle ?? ''}
          greeting={CHATBOT_GREETING_ID}
          language={language}
          metaFields={metaFieldsOf(customer)}
          title={copy.chat}
          endConversationCallback={() => navigation.goBack()}
          onError={() => setHasFailed(true)}
        />
      ) : (
        <FailedState message={copy.chatFailed} onRetry={() => setHasFailed(false)} />
      )}
    </Screen>
  );
}
