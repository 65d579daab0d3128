/*
 * Tells the guest that a reward's item can't be had at the chosen restaurant and offers to go on
 * or to pick another one. The texts and the image come from the static menu content, and the
 * service mode decides which of them are used.
 */
import { useIntl } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { ModalItemUnavailableView } from '@/menu/components/ModalItemUnavailableView';
import { useFeatureStaticMenu } from '@/menu/hooks/useFeatureStaticMenu';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';

export function ModalRewardItemUnavailable({
  onDismiss,
  rewardName,
}: {
  onDismiss: () => void;
  rewardName: string;
}) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // Delivery has its own text and hides the button that leads to the store locator.
  const isDelivery = useServiceModeContext().serviceMode === ServiceMode.DELIVERY;
  const { itemUnavailableModal: content } = useFeatureStaticMenu();
  // Until the content is there nothing shows, and `onDismiss` isn't called either.
  if (!content) return null;
  return (
    <ModalItemUnavailableView
      header={content.header}
      body={isDelivery ? content.itemNotAvailableForDelivery : content.body}
      image={content.image}
      imageAlt={`${formatMessage({ id: 'itemsUnavailable' })} ${formatMessage({ id: 'image' })}`}
      unavailableItemName={rewardName}
      continueBtnText={formatMessage({ id: 'continue' })}
      selectNewBtnText={content.selectNew}
      hideSelectNewBtn={isDelivery}
      handleContinue={onDismiss}
      handleChangeStore={() => {
        // Closes the modal first, so that it doesn't lie over the store locator. `replace` puts
        // the locator in the place of the current history entry.
        onDismiss();
        navigate(routes.storeLocator, { replace: true });
      }}
    />
  );
}
