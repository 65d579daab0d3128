/*
 * Draws one full-width button whose label joins two translated words with an ampersand; the
 * caller's disabled state, loading state and handler pass straight through.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { Actions } from '../../components/layout';

export function SaveAndContinueButton(props: { disabled: boolean; isLoading: boolean; onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Actions>
      <ActionButton fullWidth testID="save-and-continue" {...props}>
        {`${formatMessage({ id: 'save' })} & ${formatMessage({ id: 'continue' })}`}
      </ActionButton>
    </Actions>
  );
}
