/*
 * Keeps a switch's value and a busy flag in step with the back end. The profile is read on mount
 * and again after each change, whether the post succeeded or not, and the hook stays busy until
 * that read settles.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { accepted } from '../api/answers';
import { postConsent } from '../api/customer/consent';
import { getProfile } from '../api/customer/profile';
import { PERSONALIZED_OFFERS } from '../api/table/customer/consent';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';

/** The consent to personalized offers. The switch moves at once, and ends on what the back end says. */
export function useOffersConsent() {
  const toast = useToast();
  const [isGiven, setIsGiven] = useState(false);
  const [isBusy, setIsBusy] = useState(true);

  // A failed read leaves the switch as it was; its handler settles the chain, so the busy flag
  // still falls.
  const read = () =>
    accepted(getProfile())
      .then(
        (profile) => setIsGiven(profile.personalizedOffersConsented === true),
        () => toast.caution({ message: getCopy().Global.Error.toast }),
      )
      .then(() => setIsBusy(false));
  const readFirst = useEffectEvent(() => void read());
  useEffect(() => readFirst(), []);

  const change = (isOn: boolean) => {
    if (isBusy) return;
    const { personalDetailsScreen: copy, Global } = getCopy();
    setIsGiven(isOn);
    setIsBusy(true);
    const action = isOn ? 'GRANT' : 'REMOVE';
    accepted(postConsent({ consents: [{ name: PERSONALIZED_OFFERS, type: 'EXPLICIT', action }] }))
      .then(
        () => toast.success({ message: isOn ? copy.consentEnabledToast : copy.consentDisabledToast }),
        () => {
          // Undone here, since the read that follows may fail too and would then correct nothing.
          setIsGiven(!isOn);
          toast.caution({ message: Global.Error.agreementConsentError });
        },
      )
      .then(read);
  };

  return { isGiven, isBusy, change };
}
