import { useIntl } from 'react-intl';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import Picture from '@/ui/picture/Picture';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Balance, HeaderContainer, KelmCardTextImageContainer } from './kelmCardParts';

/** An amount such as "12.34" with the currency's sign on its side. */
export function useBalanceText(amount: string) {
  const { currencySymbol, currencyIsSuffix } = useUIContext();
  return currencyIsSuffix ? `${amount.replace('.', ',')}\u00a0${currencySymbol}` : currencySymbol + amount;
}

export function Header({ balance }: { balance: string }) {
  const { formatMessage } = useIntl();
  const { featureLayout } = useFeatureLayout();
  return (
    <HeaderContainer>
      <KelmCardTextImageContainer>
        <Picture
          image={featureLayout?.giftCardTextImage?.locale}
          alt={formatMessage({ id: 'kelmCard' })}
          width="90px"
          height="$6"
        />
      </KelmCardTextImageContainer>
      <Balance testID="balance">{useBalanceText(balance)}</Balance>
    </HeaderContainer>
  );
}
