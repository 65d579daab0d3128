import { spendNonce } from '../../services/cards/cardVault.ts';
import { openPageResult } from '../../services/cards/pageEncryption.ts';
import { spendLowValueToken } from '../../services/cards/worldPay.ts';
import type { World } from '../../world/world.ts';

/** The members of a JSON object that stands for a typed card. */
type Fields = Record<string, unknown>;

const text = (value: unknown) => String(value ?? '');

/** Three of the fields are named differently by the main API and the gateway. */
const openOrbitalCard = (fields: Fields) =>
  openPageResult({
    cryptCard: text(fields.encryptedCardNum ?? fields.cardAccountNum),
    cryptCvv: text(fields.encryptedCvv ?? fields.cardVerifyNumber),
    keyId: text(fields.pieKeyID ?? fields.pieKeyId),
    integrityCheck: text(fields.pieIntegrityCheck),
    phase: text(fields.piePhaseId),
    subscriberId: text(fields.pieSubscriberId),
  });

/** Undefined if the processor doesn't know the card. A token works once, so asking uses it up. */
export function askProcessor(world: World, processor: string, fields: Fields): { last4: string } | undefined {
  if (processor === 'ORBITAL') return openOrbitalCard(fields);
  if (processor === 'WORLDPAY') return spendLowValueToken(world, text(fields.token));
  return processor === 'FIRSTDATA'
    ? spendNonce(world, text(fields.token), text(fields.accessToken))
    : undefined;
}
