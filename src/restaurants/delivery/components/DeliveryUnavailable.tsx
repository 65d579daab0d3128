/*
 * Shows the message that nothing can be delivered, with a link to the store locator and a button
 * back to the address entry. NoDelivery is the frame that holds the title and both ways on, and
 * DeliveryUnavailable fills it with a text that names the refused address.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants, ActionLink } from '@/ui/buttons/ActionButton';
import { EmptyCup } from '@/ui/empty-state/EmptyCup';
import Styles from '@/ui/legacy-styles/styles';
import { ScrollView, Text, VStack } from '@/universal-components';
import { ButtonBlock, Page, Title } from './deliveryParts';

const label = { fontFamily: Styles.fontFamily.alternative };

export interface OrderPickupProps {
  /** For the store locator, where the link to the store locator changes nothing by itself. */
  onOrderPickup?: () => void;
}

interface NoDeliveryProps extends PropsWithChildren, OrderPickupProps {
  /**
   * Also serves as the alternative text of the picture.
   */
  title: string;
  /** Back to the address entry. */
  close: () => void;
  /**
   * Put on the page, so that each use of the frame can be found by its own id.
   */
  testID: string;
}

/** Says why nothing can be delivered, and offers the two ways on. */
export function NoDelivery({ title, close, onOrderPickup, testID, children }: NoDeliveryProps) {
  const { formatMessage } = useIntl();
  // With flexGrow 1, short content still fills the height, which centres the message and keeps the
  // buttons at the bottom, while longer content scrolls. The link navigates by itself and calls
  // onOrderPickup as an extra where one is given.
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Page testID={testID}>
        <VStack
          flexGrow={1}
          space="3"
          alignItems="center"
          justifyContent="center"
          accessibilityLiveRegion="polite"
        >
          <EmptyCup alt={title} />
          <Title>{title}</Title>
          {children}
        </VStack>
        <ButtonBlock>
          <ActionLink fullWidth to={routes.storeLocator} onPress={onOrderPickup} _text={label}>
            {formatMessage({ id: 'orderPickup' })}
          </ActionLink>
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.OUTLINE}
            onPress={close}
            _text={label}
            testID="use-different-address"
          >
            {formatMessage({ id: 'useDifferentAddress' })}
          </ActionButton>
        </ButtonBlock>
      </Page>
    </ScrollView>
  );
}

/**
 * Close and onOrderPickup are gathered in waysOn and handed to NoDelivery unchanged.
 */
export function DeliveryUnavailable({
  address,
  ...waysOn
}: OrderPickupProps & { address: string; close: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <NoDelivery
      title={formatMessage({ id: 'deliveryNotAvailable' })}
      {...waysOn}
      testID="delivery-unavailable-for-address"
    >
      <Text textAlign="center">{formatMessage({ id: 'cannotDeliveryTo' })}</Text>
      <Text textAlign="center" bold>
        {address}
      </Text>
    </NoDelivery>
  );
}
