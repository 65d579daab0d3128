/*
 * Fills the unavailable-item dialog with CMS content and connects its two ways out. Continuing
 * leads to the menu with the chosen store, while choosing another store resets it and leads to the
 * store locator.
 */
import { useIntl } from 'react-intl';
import { navigate } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useFeatureStaticMenu } from '../hooks/useFeatureStaticMenu';
import { ModalItemUnavailableView } from './ModalItemUnavailableView';

/** Tells a guest who picked an item first that the store they then chose doesn't sell it. */
export default function ModalItemUnavailable({
  itemName,
  onDismiss,
  onChangeStore,
}: {
  itemName: string;
  onDismiss: () => void;
  onChangeStore: () => void;
}) {
  const { formatMessage } = useIntl();
  const { isDelivery } = useServiceModeContext();
  const { resetStore } = useStoreContext();
  const { itemUnavailableModal: content } = useFeatureStaticMenu();
  // Without the content no dialog appears, and neither callback is called.
  if (!content) return null;
  // Delivery has its own body text and no button for choosing another store, so continuing is then
  // the only way on.
  return (
    <ModalItemUnavailableView
      header={content.header}
      body={isDelivery ? content.itemNotAvailableForDelivery : content.body}
      image={content.image}
      imageAlt={`${formatMessage({ id: 'itemsUnavailable' })} ${formatMessage({ id: 'image' })}`}
      unavailableItemName={itemName}
      continueBtnText={content.continue}
      selectNewBtnText={content.selectNew}
      hideSelectNewBtn={isDelivery}
      handleContinue={() => {
        onDismiss();
        navigate(routes.menu);
      }}
      handleChangeStore={() => {
        // The dialog is dismissed and the store reset before the caller is told, and the locator
        // opens last, when no store is selected any more.
        onDismiss();
        resetStore();
        onChangeStore();
        navigate(routes.storeLocator);
      }}
    />
  );
}
