/*
 * Supplies what the order history shows around or instead of its rows: a refresh button, a message
 * for guests without orders, and placeholders during loading. These pieces hold no state and fetch
 * nothing; the caller decides which one appears and what refreshing does.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import type { Destination } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Header, Icon, Text, VStack } from '@/universal-components';
import { BrandIcon } from '../../components/BrandIcon';
import { CardSkeleton } from '../../components/CardSkeleton';

/**
 * Shared by the refresh button and the empty state, so that both keep the same centred column and
 * line up when stacked.
 */
const Narrow = VStack.withConfig({
  width: '5/6',
  alignSelf: 'center',
  maxWidth: { md: Styles.layout.smallerSectionMaxWidth },
});

export const RefreshButton = ({ children, onPress }: PropsWithChildren<{ onPress: () => void }>) => (
  <Narrow>
    <ActionButton
      fullWidth
      onPress={onPress}
      size={ActionButtonSizes.SMALL}
      startIcon={<Icon color={Styles.color.primary} variant="refresh" />}
      variant={ActionButtonVariants.OUTLINE}
    >
      {children}
    </ActionButton>
  </Narrow>
);

/**
 * The texts arrive already translated, which leaves EmptyState free of message ids and usable for
 * other empty lists.
 */
interface EmptyStateProps {
  header: string;
  subheader: string;
  linkText: string;
  linkTo: Destination;
}

export const EmptyState = ({ header, subheader, linkText, linkTo }: EmptyStateProps) => (
  <Narrow mt="12" space="3">
    <BrandIcon color={Styles.color.primary} width="$16" />
    <Header m="0" textAlign="center" variant="headerOne">
      {header}
    </Header>
    <Text textAlign="center" variant="copyOne">
      {subheader}
    </Text>
    <ActionButton fullWidth mt="3" to={linkTo}>
      {linkText}
    </ActionButton>
  </Narrow>
);

/**
 * Children land below the button that starts an order; the history list passes its refresh button
 * here.
 */
export function OrdersEmpty({ children }: PropsWithChildren) {
  const { formatMessage } = useIntl();
  return (
    <VStack space="3">
      <EmptyState
        header={formatMessage({ id: 'noOrderYet' })}
        linkText={formatMessage({ id: 'startOrder' })}
        linkTo={routes.menu}
        subheader={formatMessage({ id: 'recentOrdersEmptySubHeader' })}
      />
      {children}
    </VStack>
  );
}

/**
 * The number of placeholders is fixed and says nothing about how many orders will follow.
 */
export const OrdersLoading = () => (
  <VStack space="4">
    <CardSkeleton />
    <CardSkeleton />
  </VStack>
);
