/*
 * Opens one order of the account either as a receipt or as a tracked delivery. The order's id and
 * the kind of view both come from the account orders flow, not from props. OrderDetails supplies
 * the page and the guard, the container reads the flow and sets the header title, and DetailsModal
 * picks the view.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { MODAL_TYPE, type ModalType } from '@/cart/components/totals/orderDetailsConstants';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useAccountOrdersFlow } from '../../accessors/useAccountOrdersFlow';
import { IsEnRouteModal } from './IsEnRouteModal';
import { Receipt } from './Receipt';

const titleOf = (type?: ModalType) => (type === MODAL_TYPE.SHOW_DETAILS ? 'receipt' : 'trackOrder');

export function useScreenHeaderTitle(title: string) {
  const { setScreenHeaderTitle } = useNavigation();
  // Runs again when the title changes, so a new kind or language reaches the header.
  useEffect(() => setScreenHeaderTitle(title), [setScreenHeaderTitle, title]);
}

interface DetailsModalProps {
  orxOrderId: string;
  onModalDismiss: (orxOrderId: string) => void;
  type?: ModalType;
}

/** Without a kind it is the receipt, which every order has. */
export const DetailsModal = ({ type, orxOrderId, onModalDismiss }: DetailsModalProps) =>
  type === MODAL_TYPE.TRACK_ORDER ? (
    <IsEnRouteModal onModalDismiss={onModalDismiss} orxOrderId={orxOrderId} />
  ) : (
    <Receipt orxOrderId={orxOrderId} />
  );

export function DetailsModalContainer() {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const { orxOrderId, modalType } = useAccountOrdersFlow();
  useScreenHeaderTitle(formatMessage({ id: titleOf(modalType) }));
  // Stands after the hooks, which must run in the same order at each render, with or without an
  // id.
  if (!orxOrderId) return null;
  // The key gives another order a fresh view instead of one that still holds the state of the
  // last.
  return <DetailsModal key={orxOrderId} onModalDismiss={goBack} orxOrderId={orxOrderId} type={modalType} />;
}

export function OrderDetails() {
  const { formatMessage } = useIntl();
  // Without a kind the page takes the general 'orderDetailsHeading' as its title.
  const { modalType } = useAccountOrdersFlow();
  return (
    <BaseScreen
      title={formatMessage({ id: modalType ? titleOf(modalType) : 'orderDetailsHeading' })}
      variant="standard"
    >
      <AuthRequired>
        <DetailsModalContainer />
      </AuthRequired>
    </BaseScreen>
  );
}
