/*
 * Shows the guest's KelmCard with its balance and, if there is a card, the controls to reload it
 * or transfer a balance. Data comes in through props and choices go out through callbacks, so the
 * parent decides which amount and method are selected. Amounts arrive in cents and become dollars
 * only in the labels.
 */
import { useIntl } from 'react-intl';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { RadioSelect } from '@/vq-design-system/src';
import { KelmCardFace } from '../../components/GiftCardInfo';
import { Actions, Page, Section, SectionHeading } from '../../components/layout';
import { WarningMessage } from '../../components/method-select/notices';
import PaymentMethodSelect from '../../components/method-select/PaymentMethodSelect';
import type { PaymentMethod } from '../../model/paymentMethod';

interface KelmCardPageProps {
  hasGiftCard: boolean;
  isLoadingGiftCard: boolean;
  giftCardNumberFormatted: string;
  giftCardBalanceCents: number;
  paymentMethods: {
    /**
     * Without one the reload button is disabled, as there is nothing to charge.
     */
    selected: PaymentMethod | undefined;
    options: readonly PaymentMethod[];
    /**
     * Shown as a warning below the methods; undefined shows nothing.
     */
    notice: string | undefined;
    onOptionClick: (methodId: string) => void;
  };
  giftCardReload: {
    isLoading: boolean;
    /** Cents. */
    selected: number;
    /**
     * label serves only as the React key, so it must be unique; the visible text is made from
     * value, in cents. A value of 2500 would show as 2500 / 100 = 25 whole dollars.
     */
    options: readonly { label: string; value: number }[];
    onSetSelected: (cents: number) => void;
    /** Reloads. */
    onSetActive: () => void;
  };
  onOpenTransferBalanceModal: () => void;
}

export function KelmCardPage({
  hasGiftCard,
  isLoadingGiftCard,
  giftCardNumberFormatted,
  giftCardBalanceCents,
  paymentMethods,
  giftCardReload: reload,
  onOpenTransferBalanceModal,
}: KelmCardPageProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  // Made once for both branches below, since the card face appears with and without a gift card.
  const face = (
    <KelmCardFace
      isLoading={isLoadingGiftCard}
      totalCents={giftCardBalanceCents}
      cardNumberFormatted={giftCardNumberFormatted}
    />
  );
  // Without a card there is nothing to reload, so the page ends with a link to the screen that
  // loads a first one.
  if (!hasGiftCard) {
    return (
      <Page>
        {face}
        <ActionButton fullWidth to={routes.accountLoadPrepaidCard}>
          {formatMessage({ id: 'addKelmCard' })}
        </ActionButton>
      </Page>
    );
  }

  // RadioSelect works with strings: 2500 would go in as '2500', and Number turns it back before
  // onSetSelected. While a reload runs, the amounts and the transfer are disabled and the reload
  // button shows its loading state, so the guest can't pick another amount midway.
  return (
    <Page>
      {face}
      <Section>
        <SectionHeading>{formatMessage({ id: 'reloadAmountHeading' })}</SectionHeading>
        <RadioSelect
          size="large"
          itemsPerRow={reload.options.length}
          selectedValue={String(reload.selected)}
          onChange={(cents) => reload.onSetSelected(Number(cents))}
        >
          {reload.options.map(({ label, value }) => (
            <RadioSelect.Item key={label} value={String(value)} isDisabled={reload.isLoading}>
              {formatMessage({ id: 'wholeDollars' }, { dollars: value / 100 })}
            </RadioSelect.Item>
          ))}
        </RadioSelect>
      </Section>
      <Section>
        <SectionHeading>{formatMessage({ id: 'reloadMethodHeading' })}</SectionHeading>
        <PaymentMethodSelect
          selectedMethod={paymentMethods.selected}
          nonSelectedMethods={paymentMethods.options}
          onOptionClick={paymentMethods.onOptionClick}
          onNavigatePress={noop}
          currentTab="kelm-card"
        />
        {paymentMethods.notice && <WarningMessage message={paymentMethods.notice} />}
      </Section>
      <Actions>
        <ActionButton
          fullWidth
          disabled={!paymentMethods.selected}
          isLoading={reload.isLoading}
          onPress={reload.onSetActive}
          testID="reload-kelm-card"
        >
          {formatMessage({ id: 'reloadAmountNow' }, { amount: formatCurrencyForUser(reload.selected) })}
        </ActionButton>
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.TEXT_ONLY}
          disabled={reload.isLoading}
          onPress={onOpenTransferBalanceModal}
          testID="transfer-balance"
        >
          {formatMessage({ id: 'transferFromAnotherCard' })}
        </ActionButton>
      </Actions>
    </Page>
  );
}
