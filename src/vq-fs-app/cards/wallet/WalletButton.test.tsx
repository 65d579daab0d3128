/*
 * Runs the wallet button and the Apple banner against a fake server and fake phone plugins, so the
 * hooks, reports and toasts between them are the real ones. The iPhone tests build a wallet whose
 * calls all succeed, and each test then spoils or replaces one part before the card is added. The
 * Android test follows one card from button to badge in both languages. Answers and mocks are set
 * before rendering, because the components start asking as soon as they are shown.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import * as phone from '@/platform/wallets/provisioning';
import type { AppleWalletPlugin } from '@/platform/wallets/provisioningTypes';
import { provisioningTable } from '../../api/table/banking/provisioning';
import { customerTable } from '../../api/table/customer/customer';
import { everydayAccount, everydayCard } from '../../testing/everydayRecords';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { AppleWallet } from './AppleWallet';
import { WalletButton } from './WalletButton';

jest.mock('@/platform/wallets/provisioning', () => ({
  getPhoneWallet: jest.fn(),
  getAppleWalletPlugin: jest.fn(),
  getGoogleWalletPlugin: jest.fn(),
  AddPassButton: 'AddPassButton',
}));

const certificates = { leaf: 'leaf', subordinate: 'sub', nonce: 'nonce', nonceSignature: 'signature' };
const customer = { firstName: 'Robin', lastName: 'Ames', email: '', isQuebecUser: false };

/**
 * Made anew before each test, so answers given in one test don't reach the next.
 */
let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  answer = fakeApi();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Renders the subject for a holder with one credit account and one card tied to it by the id
 * `credit`; the wallet hooks look for a card of a credit account.
 */
const show = (flags: Record<string, boolean>, subject = <WalletButton />, language?: 'en' | 'fr') =>
  renderInFs(subject, {
    language,
    flags,
    accounts: [{ ...everydayAccount(), id: 'credit', type: 'credit' }],
    cards: { credit: [everydayCard({ accountId: 'credit', cardProduct: 'CREDIT' })] },
  });

describe('on an iPhone', () => {
  let wallet: jest.Mocked<AppleWalletPlugin>;
  beforeEach(() => {
    // The sheet's methods call `succeed` at once, so the whole path runs through unless a test
    // changes a step. The two pass lists differ, which lets a test see which one was used.
    wallet = {
      canAddPaymentPass: jest.fn().mockResolvedValue(true),
      getRemotePass: jest.fn().mockResolvedValue(['on-watch']),
      getDevicePass: jest.fn().mockResolvedValue(['on-phone']),
      addPaymentPass: jest.fn((_name, _last4, _pass, succeed, _fail) => succeed(certificates)),
      finalizeAddPaymentPass: jest.fn((_data, _activation, _key, succeed, _fail) => succeed()),
    };
    jest.mocked(phone.getPhoneWallet).mockReturnValue('apple');
    jest.mocked(phone.getAppleWalletPlugin).mockReturnValue(wallet);
    answer(provisioningTable.checkAppleProvisioningEligibility, () => ({ isEligible: true }));
    answer(customerTable.getCustomer, () => customer);
  });

  // Returns the mock of the request, so that a test can read what was sent or make it reject.
  // Tests that never reach the server's pass leave it out.
  const issuePass = () =>
    answer(provisioningTable.requestAppleProvisioning, () => ({
      encryptedPassData: 'data',
      activationData: 'activation',
      ephemeralPublicKey: 'key',
    }));

  async function add() {
    const rendered = await show({ 'push-provision': true });
    await fireEvent(await screen.findByTestId('add-pass-button'), 'addButtonPress');
    // Lets the promises started by the press settle, since the handler's work goes on after the
    // event returns.
    await act(async () => {});
    return rendered;
  }

  it('hands the wallet the pass that the server has made for it', async () => {
    const request = issuePass();
    const { tags } = await add();

    // The slice leaves out the two callbacks. `on-watch` is expected because the hook takes a
    // remote pass before one on the device.
    expect(wallet.addPaymentPass.mock.lastCall?.slice(0, 3)).toEqual(['Robin Ames', '4821', 'on-watch']);
    expect(request.mock.lastCall?.[0]).toEqual({ ...certificates, walletParams: [] });
    expect(wallet.finalizeAddPaymentPass.mock.lastCall?.slice(0, 3)).toEqual(['data', 'activation', 'key']);
    expect(await screen.findByText('Your card was added to Apple Wallet.')).toBeOnTheScreen();
    expect(tags).toEqual(['credit_add_to_ewallet_complete']);
  });

  // Returns a function, so the mock is changed only when the test runs. The rows of the table
  // below are built before `beforeEach` has assigned `wallet`.
  const failSheetWith = (text: string) => () =>
    wallet.addPaymentPass.mockImplementation((_name, _last4, _pass, _succeed, fail) => fail(text));

  // Each row stops the path at a later point: the name check or pass lookup before the sheet, the
  // sheet itself, then the server's request. The log line need only contain the text, so a row may
  // give just its beginning.
  it.each([
    [
      'Customer name could not be retrieved',
      () => answer(customerTable.getCustomer, () => ({ ...customer, lastName: '' })),
    ],
    [
      'Add card to Apple Wallet failed with Error: locked',
      () => wallet.getDevicePass.mockRejectedValue(new Error('locked')),
    ],
    ['Plugin addPaymentPass method returned error: busy', failSheetWith('busy')],
    [
      'Finalize Apple Wallet card failed with FsClientError',
      () => issuePass().mockRejectedValue(refusal(409)),
    ],
  ])('tells the holder and logs "%s"', async (logLine, arrange) => {
    // Has to come before `add`, which renders and presses the button.
    arrange();
    const { logger } = await add();

    expect(await screen.findByText(/We couldn’t add your card/)).toBeOnTheScreen();
    expect(logger.error).toHaveBeenCalledWith(expect.stringContaining(logLine));
    expect(wallet.finalizeAddPaymentPass).not.toHaveBeenCalled();
  });

  it('says nothing when the holder closes the wallet’s sheet', async () => {
    // This text contains the marker that the hook takes for a closed sheet; `busy` above does not,
    // and so is reported.
    failSheetWith('(PKPassKitErrorDomain error 1.)')();
    const { logger } = await add();
    // Proves that the sheet was reached; without it the next check would also pass if the press
    // had done nothing.
    expect(wallet.addPaymentPass).toHaveBeenCalled();
    expect(logger.error).not.toHaveBeenCalled();
  });

  const showBanner = (isOn = true) => show({ 'apple-wallet-banner-enabled': isOn }, <AppleWallet />);

  it('shows the banner until the card has been added', async () => {
    // The default wallet already holds a pass for the phone, which would keep the banner away from
    // the start.
    wallet.getDevicePass.mockResolvedValue([]);
    issuePass();
    await showBanner();
    await screen.findByText('Pay with your phone');

    await fireEvent(screen.getByTestId('add-pass-button'), 'addButtonPress');

    await screen.findByText('Your card was added to Apple Wallet.');
    expect(screen.queryByText('Pay with your phone')).toBeNull();
  });

  // Every row departs in one respect from the case that shows the banner: flag on, no pass on the
  // phone, card eligible.
  it.each([
    ['its flag is off', false, [], true],
    ['the phone has the card', true, ['on-phone'], true],
    ['the card is not eligible', true, [], false],
  ])('shows no banner when %s', async (_, isOn, passes, isEligible) => {
    wallet.getDevicePass.mockResolvedValue(passes);
    answer(provisioningTable.checkAppleProvisioningEligibility, () => ({ isEligible }));
    await showBanner(isOn);
    // Gives the pending checks time to end, so that the banner's absence is not merely that of a
    // first render.
    await act(async () => {});
    expect(screen.queryByText('Pay with your phone')).toBeNull();
  });

  it('asks nobody while the flag is off', async () => {
    await show({ 'push-provision': false });
    expect(wallet.canAddPaymentPass).not.toHaveBeenCalled();
    expect(screen.queryByTestId('add-pass-button')).toBeNull();
  });
});

it.each([
  ['en', 'Add to ', 'Added to '],
  ['fr', 'Ajouter à ', 'Ajoutée à '],
] as const)(
  'turns the button into a badge once an Android phone has the card (%s)',
  async (language, add, added) => {
    // Reads the words from the native SVG text nodes, as they are drawn inside the picture, while
    // the accessibility label is a separate string on the frame.
    const drawnWords = () =>
      screen.container.queryAll(({ type }) => type === 'RNSVGTSpan').map(({ props }) => props.content);
    const addCard = jest.fn(async () => true);
    jest.mocked(phone.getPhoneWallet).mockReturnValue('google');
    jest.mocked(phone.getGoogleWalletPlugin).mockReturnValue({
      getWallet: async () => ({ walletId: 'wallet', deviceId: 'device' }),
      // No card in the wallet and an eligible answer lead to the button; `addCard` resolving to
      // true then leads to the badge.
      hasCard: async () => false,
      addCard,
    });
    answer(provisioningTable.checkGoogleProvisioningEligibility, () => ({ isEligible: true }));
    answer(provisioningTable.requestGoogleProvisioning, () => ({ opaquePaymentCard: 'sealed' }));
    await show({ 'push-provision-android': true }, <WalletButton />, language);

    const button = await screen.findByRole('button', { name: `${add}Google Wallet` });
    // The label is split over two lines of the picture: `Add to Google Wallet` leaves `Add to `,
    // with its trailing space, above the fixed name.
    expect(drawnWords()).toEqual([add, 'Google Wallet']);
    await userEvent.press(button);

    await screen.findByLabelText(`${added}Google Wallet`);
    expect(drawnWords()).toEqual([added, 'Google Wallet']);
    expect(addCard).toHaveBeenCalledWith(
      expect.objectContaining({ opaquePaymentCard: 'sealed', last4: '4821' }),
    );
  },
);
