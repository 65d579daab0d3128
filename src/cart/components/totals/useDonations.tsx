/*
 * Turns the round-up donation of an order into the contents of a row and of the modal that
 * explains it. The donation is found by name among those of the order. Without a match the result
 * is an empty object, so a caller has to test donationRowContent before it renders the row.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useRoutes } from '@/content/useRoutes';
import { DONATIONS } from '@/core/money/fees';
import { outsidePath } from '@/core/navigation/destination';
import LinkBase from '@/ui/links/LinkBase';

export const StyledLink = LinkBase.withConfig({ mt: '-1', isUnderlined: true });

export interface DonationModalContent {
  title: string;
  modalAppearanceEventMessage: string;
  body: ReactNode;
}

interface DonationQuestion {
  donationType: string;
  donations?: readonly { name: string; totalCents: number }[] | null;
}

/** What there is to show of an order's round-up; nothing when it has none. */
export function useDonations({ donationType, donations }: DonationQuestion) {
  const { formatMessage } = useIntl();
  const { getLocalizedRouteForPath } = useRoutes();
  const donation = donations?.find(({ name }) => name === donationType);
  // Another donation type gets nothing even when the order has it, since the texts below speak of
  // the round-up alone.
  if (!donation || donationType !== DONATIONS.ROUND_UP) return {};

  const title = formatMessage({ id: 'kelmsCampDonation' });
  // With an element among its values, formatMessage can return an array, and React wants a key on
  // elements in arrays.
  const link = (
    <StyledLink
      isInline
      key="faq"
      testID="kelms-rewards-faq-link"
      to={outsidePath(getLocalizedRouteForPath('kelms-rewards-faq'))}
    >
      {formatMessage({ id: 'kelmsRewardsFaqLinkText' })}
    </StyledLink>
  );
  const donationRowModalContent: DonationModalContent = {
    title,
    modalAppearanceEventMessage: 'round up donations modal',
    body: formatMessage({ id: 'roundUpDescription' }, { link }),
  };
  return {
    donationRowContent: {
      totalCents: donation.totalCents,
      message: title,
      iconAriaLabel: formatMessage({ id: 'moreInfo' }),
    },
    donationRowModalContent,
  };
}
