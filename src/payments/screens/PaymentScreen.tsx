/*
 * Wraps a payment page in the standard `BaseScreen`, translates its title from a message id, and
 * puts its content behind `AuthRequired`.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { BaseScreen } from '@/ui/screens/BaseScreen';

type PaymentScreenProps = Omit<ComponentProps<typeof BaseScreen>, 'title'> & { title: MessageId };

/** The shell of the screens that show a guest's own money. */
export function PaymentScreen({ title, children, ...props }: PaymentScreenProps) {
  // The caller's props are spread last, so a `variant` among them replaces the standard one.
  return (
    <BaseScreen variant="standard" title={useIntl().formatMessage({ id: title })} {...props}>
      <AuthRequired>{children}</AuthRequired>
    </BaseScreen>
  );
}
