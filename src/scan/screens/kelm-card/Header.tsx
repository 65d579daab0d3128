/*
 * Shows the KelmCard lettering as a picture, with the balance beside it as text that the caller
 * has already formatted.
 */
import { useIntl } from 'react-intl';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import Picture from '@/ui/picture/Picture';
import { Balance, HeaderContainer, KelmCardTextImageContainer } from './kelmCardParts';

export function Header({ balance }: { balance: string }) {
  const { formatMessage } = useIntl();
  // The layout may not be there yet. The picture then gets undefined as its image, while the
  // balance is shown regardless.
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
      <Balance testID="balance">{balance}</Balance>
    </HeaderContainer>
  );
}
