/*
 * Checks the application store at two levels: first the reducer alone, by folding a list of
 * actions over the initial state, then the loading and reading hooks together under the real
 * provider. In the second test both kinds of hook run in one rendered hook, so whatever a loader
 * puts in the store shows up in `held` after the next render.
 */
import { act, renderHook } from '@testing-library/react-native';
import { fakeApplicant, montreal, toronto } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import {
  useFetchCreditApplication,
  useFetchDepositApplication,
  useFetchKYCStatus,
} from './applicationLoaders';
import {
  initialState,
  kycApplicationReducer,
  updateResidentialAddress,
  updateTaxInformation,
} from './applicationStore';
import { KycApplicationProvider } from './KycApplicationProvider';
import {
  useCreditApplicationSubAccountType,
  useDepositApplication,
  useKYCStatus,
} from './kycApplicationContext';

test('merges addresses, and replaces tax answers', () => {
  // The two kinds of action alternate. The second address joins the first one, while the second
  // tax answer replaces the whole record, so the earlier tin '77' is gone.
  const actions = [
    updateResidentialAddress({ currentAddress: toronto }),
    updateTaxInformation({ taxOutsideCa: true, tin: '77' }),
    updateResidentialAddress({ previousAddress: montreal }),
    updateTaxInformation({ taxOutsideCa: false }),
  ];
  expect(actions.reduce(kycApplicationReducer, initialState)).toEqual({
    residentialAddress: { currentAddress: toronto, previousAddress: montreal },
    taxInformation: { taxOutsideCa: false },
  });
});

test('loads the records, and keeps the last good one when a read fails', async () => {
  const application = { status: 'IN_REVIEW', subAccountType: 'SECURED' } as const;
  const { creditReads } = fakeApplicant({ application, status: 'CLEARED' });
  const { result } = await renderHook(
    () => ({
      loaders: { ...useFetchCreditApplication(), ...useFetchDepositApplication(), ...useFetchKYCStatus() },
      held: [useCreditApplicationSubAccountType(), useDepositApplication()?.status, useKYCStatus()?.status],
    }),
    { wrapper: KycApplicationProvider },
  );
  // The loaders are read from `result.current` at each call, so the second round uses those of the
  // latest render. Promise.all rejects if one loader does, so this also needs a loader to resolve
  // when its read fails.
  const loadAll = () => act(() => Promise.all(Object.values(result.current.loaders).map((load) => load())));
  expect(result.current.held).toEqual(['UNSECURED', undefined, undefined]);

  await loadAll();
  // Only one read of the second round fails. The sub-account type began as 'UNSECURED', so
  // 'SECURED' at the end shows that the failure didn't reset it.
  creditReads.mockRejectedValueOnce(refusal(500));
  await loadAll();
  expect(result.current.held).toEqual(['SECURED', 'IN_REVIEW', 'CLEARED']);
});
