/*
 * Renders the offers against a fake API and checks what guests see and what their presses do. The
 * built-in offers are tried before sign-up, with a closed card and with an open one; marketing's
 * cards come from a mocked request. The product selection is mocked as well, so that an
 * application shows up as a call, and opened links are read from the current route.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { requestJson } from '@/platform/services/http';
import { offerTable } from '../api/table/customer/offers';
import { everydayAccount } from '../testing/everydayRecords';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { HomeOffers } from './components/HomeOffers';
import { MediaCardTerms } from './edited/MediaCardTerms';
import { fetchSanityClient, type MediaCardContent } from './edited/mediaCardContent';

/**
 * The name must begin with `mock`: Jest lifts `jest.mock` above the imports and lets its factory
 * use outside variables only with such a prefix.
 */
const mockApply = jest.fn();
jest.mock('../application/products/useProductSelection', () => ({
  useProductSelection: () => ({ load: jest.fn(), handleCardPress: mockApply }),
}));
jest.mock('@/platform/services/http', () => ({
  ...jest.requireActual('@/platform/services/http'),
  requestJson: jest.fn(),
}));

/**
 * The account has to be open for the Claim button to appear, as any other status counts as before
 * sign-up.
 */
const cardholder = {
  accounts: [{ ...everydayAccount(), type: 'credit' as const }],
  customer: { firstName: 'Robin', lastName: 'Ames', email: 'robin@example.com', isQuebecUser: false },
};
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  // Forgets earlier calls, so that a press in one test can't satisfy an expectation in the next.
  jest.clearAllMocks();
  answer = fakeApi();
});
afterEach(() => jest.restoreAllMocks());

describe('the built-in offers', () => {
  it('invite a guest without the card to apply, and leave out what the guest can’t get', async () => {
    // Transora's flag is on below, so it is this answer that keeps its card away.
    answer(offerTable.getUserEligibility, () => ({ isUserEligible: false }));
    const flags = { 'welcome-offer': true, 'transora-offer': true };
    const { tags, currentRoute } = await renderInFs(<HomeOffers />, { flags, accounts: [] });

    await press('Apply now');
    expect(mockApply).toHaveBeenCalledWith('credit');
    expect(tags).toEqual(['fs_welcome_offer_media_card_apply_now_clicked']);
    expect(screen.queryByText(/Transora|Flicklane/)).toBeNull();

    await press('Terms apply');
    await userEvent.press(screen.getByText('full terms'));
    expect(currentRoute()).toMatchObject({
      name: 'inAppBrowser',
      params: { url: '/offers/welcome', title: 'Welcome offer' },
    });
  });

  it('are not shown to a guest whose card is closed', async () => {
    const [account] = cardholder.accounts;
    // 'CLOSED' also counts as before sign-up, so the welcome card would show Apply now if closed
    // cards weren't turned away first.
    await renderInFs(<HomeOffers />, {
      flags: { 'welcome-offer': true },
      accounts: [{ ...account, status: 'CLOSED' as const }],
    });
    expect(screen.queryByText('Apply now')).toBeNull();
  });

  it('call an offer activated only once the claim has gone through', async () => {
    // The first claim is refused, the second gets the normal answer.
    answer(offerTable.postClaimFlicklaneOffer, () => {}).mockRejectedValueOnce(refusal(500));
    await renderInFs(<HomeOffers />, { ...cardholder, flags: { 'flicklane-offer': true } });

    await press('Claim');
    await screen.findByText(/We couldn’t claim this offer/);
    expect(screen.queryByText('Activated')).toBeNull();

    await press('Claim');
    expect(await screen.findByText('Activated')).toBeOnTheScreen();
    expect(screen.getByText('robin@example.com')).toBeOnTheScreen();
  });
});

describe('marketing’s cards', () => {
  // The French text doubles as the id, and so as the React key, and must differ between cards.
  const card = (en: string, fr: string, more?: Partial<MediaCardContent>): MediaCardContent => ({
    _id: fr,
    callToAction: {
      actionText: { en, fr },
      actionUrl: { en: 'https://en.example', fr: 'https://fr.example' },
    },
    ...more,
  });
  const lastAddress = () => decodeURIComponent(jest.mocked(requestJson).mock.lastCall?.[0] ?? '');

  it('act on the exact English words of their button, in either language', async () => {
    answer(offerTable.getUserEligibility, () => ({ isUserEligible: false }));
    // The second card differs from the first in the case of its English text, which is enough to
    // make it open its address. The null is a withdrawn card, which has to be filtered out before
    // drawing.
    const Cards = [
      card('Apply now', 'Demander'),
      card('apply now', 'Voir'),
      null,
      card('Learn more', 'Tramway', { imageDescription: 'transora' }),
    ];
    jest.mocked(requestJson).mockResolvedValue({ result: [{ Cards }] });
    const { currentRoute } = await renderInFs(<HomeOffers />, {
      language: 'fr',
      flags: { 'sanity-media-cards': true },
    });

    await press('Demander');
    expect(mockApply).toHaveBeenCalledWith('credit');
    expect(screen.queryByText('Tramway')).toBeNull();
    await press('Voir');
    expect(currentRoute()?.params).toEqual({ url: 'https://fr.example', title: '' });
    // The `s` flag lets the dots cross the line breaks of the query.
    expect(lastAddress()).toMatch(
      /"kelmsFinancialMediaCardsPreSignUp".*image\.fr\.app.*image\.en\.imageDescription/s,
    );
  });

  it.each([
    ['PRODUCTION', 'prod_vq_ca'],
    ['QA', 'staging_vq_ca'],
  ])('come from the dataset of the build %s', async (build, dataset) => {
    jest.mocked(requestJson).mockResolvedValue({ result: [] });
    await fetchSanityClient(build).fetch('*');
    // The version follows the current day, so only its form is checked.
    expect(lastAddress()).toMatch(new RegExp(`/v\\d{4}-\\d\\d-\\d\\d/data/query/${dataset}\\?query=\\*$`));
  });
});

// The welcome offer isn't in the list, as its sheet has no Continue button.
it.each(['flicklane', 'transora'])(
  'the %s offer shows its terms in a sheet, until the guest goes on',
  async (name) => {
    answer(offerTable.getUserEligibility, () => ({ isUserEligible: true }));
    // One flag at a time, or 'Terms apply' could match more than one button.
    await renderInFs(<HomeOffers />, { ...cardholder, flags: { [`${name}-offer`]: true } });
    await press('Terms apply');
    await press('Continue');
    expect(screen.queryByText('Continue')).toBeNull();
  },
);

it('a link in marketing’s terms opens under the offer’s name', async () => {
  const children = [
    { _key: 'a', text: 'See ', marks: ['strong'] },
    { _key: 'b', text: 'the rules', marks: ['link'] },
  ];
  // The second span's mark 'link' points to the definition with that key; 'strong' has no
  // definition, so the first span stays text.
  const termsContent = [{ _key: 'terms', children, markDefs: [{ _key: 'link', href: '/offers/rules' }] }];
  const { currentRoute } = await renderInFs(
    <MediaCardTerms termsHeader="Terms" linkHeader="Double points" termsContent={termsContent} />,
  );
  await userEvent.press(screen.getByText('the rules'));
  expect(currentRoute()).toMatchObject({
    name: 'inAppBrowser',
    params: { url: '/offers/rules', title: 'Double points' },
  });
});
