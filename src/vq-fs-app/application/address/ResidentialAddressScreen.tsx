/*
 * Loads the address details already known, then shows a form for the current address and, if the
 * applicant moved less than a year ago, the previous one. The form mounts only after loading has
 * settled, because it copies the loaded values into its own state on its first render and would
 * not pick up later ones. The step's button combines both entries and the move-in time frame into
 * one payload for the submit hook, which stores it and chooses the next screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Checkbox } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { FormPlaceholder } from '../components/FormPlaceholder';
import { StepScreen, type StepScreenProps } from '../components/StepScreen';
import { MoveInTimeFrame } from '../model/applicationEnums';
import { isAddressDataValid } from '../model/fieldRules';
import { CANADA, composeAddressPayload, type KycAddress } from '../model/kycAddress';
import { useFailureToast } from '../steps/useFailureToast';
import { AddressEntry } from './AddressEntry';
import type { AddressResult } from './search/useAddressSearchSheet';
import { type KnownAddresses, useAddress } from './useAddress';
import { useSubmitAddress } from './useSubmitAddress';

/**
 * Loaded data that fails validation is dropped, so an incomplete record counts as no entry and the
 * button stays disabled.
 */
const entryOf = (data?: Partial<KycAddress>): AddressResult | undefined =>
  isAddressDataValid(data) ? { data, isValid: true } : undefined;

const isUsable = (entry?: AddressResult) => entry?.isValid && isAddressDataValid(entry.data);

function AddressForm({ frame, known }: { frame: StepScreenProps; known: KnownAddresses }) {
  const { accountType, subAccountType, edit } = useFsParams('residentialAddress');
  const copy = getCopy().residentialAddressScreen;
  const [current, setCurrent] = useState(entryOf(known));
  const [previous, setPrevious] = useState(entryOf(known.previousAddress));
  const [hasMoved, setHasMoved] = useState(known.moveInTimeFrame === MoveInTimeFrame.LESS_THAN_ONE_YEAR);
  // Only an edit passes `known` on. Its presence makes the hook treat the submission as a change
  // to an earlier address.
  const [submit, isBusy] = useSubmitAddress({ accountType, subAccountType }, edit ? known : undefined);

  const since = hasMoved ? MoveInTimeFrame.LESS_THAN_ONE_YEAR : MoveInTimeFrame.OVER_ONE_YEAR;
  // The previous address is checked only while the box is ticked. Unticking hides its entry but
  // keeps the value in state, so ticking again brings it back.
  const action = {
    disabled: !isUsable(current) || (hasMoved && !isUsable(previous)),
    loading: isBusy,
    onPress: () => current && submit(composeAddressPayload(hasMoved, current.data, previous?.data, since)),
  };
  return (
    <StepScreen {...frame} edit={edit} action={action}>
      <AddressEntry label={copy.currentAddress} countries={[CANADA]} value={current} onChange={setCurrent} />
      <Checkbox isChecked={hasMoved} onPress={() => setHasMoved(!hasMoved)}>
        {copy.lessThanOneYear}
      </Checkbox>
      {hasMoved && <AddressEntry label={copy.previousAddress} value={previous} onChange={setPrevious} />}
    </StepScreen>
  );
}

export function ResidentialAddressScreen() {
  const { accountType } = useFsParams('residentialAddress');
  const copy = getCopy().residentialAddressScreen;
  const { loadAddress } = useAddress();
  const onFailure = useFailureToast(copy.loadFailed);
  const [known, setKnown] = useState<KnownAddresses>();

  // An effect event sees the latest `onFailure` without being a dependency, so the effect below
  // runs on mount and not on each render.
  const load = useEffectEvent(() =>
    loadAddress().then(setKnown, (error: unknown) => {
      onFailure(error);
      // An empty object is truthy, so after a failed load the form opens without values instead of
      // leaving the placeholder up.
      setKnown({});
    }),
  );
  useEffect(() => void load(), []);

  const frame = { accountType, title: copy.title, text: copy.text };
  if (known) return <AddressForm frame={frame} known={known} />;
  return (
    <StepScreen {...frame}>
      <FormPlaceholder fields={1} />
    </StepScreen>
  );
}
