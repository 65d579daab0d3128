/*
 * A header button that reports a press and then opens the chatbot page; Account puts it in the
 * header only while the chatbot flag is on.
 */
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import { Icons } from '@/vq-design-system/src';

export function ChatbotButton() {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { navigate } = useNavigation();
  const press = () => {
    // The path names the page on which the press happened, not the one it leads to, so it stays
    // the account root although navigation goes to the chatbot.
    const click = { element: 'icon', path: ROUTES.ACCOUNT.ROOT, element_name: 'kelmbot' };
    logger.event('element_clicked', click, ['analytics', 'marketing']);
    navigate(ROUTES.ACCOUNT.SUPPORT.CHATBOT);
  };
  return (
    <BaseHeaderButton
      testID={getTestID('chatbot-button')}
      accessibilityLabel={formatMessage({ id: 'chatWithUs' })}
      onPress={press}
    >
      <Icons.Chat color="secondary" />
    </BaseHeaderButton>
  );
}
