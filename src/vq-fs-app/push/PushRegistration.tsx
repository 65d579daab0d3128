import { useEffect } from 'react';
import { useRegisterForPush } from './useRegisterForPush';

/** Registers the phone when the guest already allows notices. Mount it for a member who is signed in. */
export function PushRegistration() {
  const registerForPush = useRegisterForPush();
  useEffect(() => void registerForPush({ askPermission: false }), [registerForPush]);
  return null;
}
