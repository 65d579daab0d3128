import { useLDContext } from './flagContext';
import type { FlagRecord } from './flagValues';

/** Flags that the gateway reads from the request headers; the second kind belongs to the fulfilment service. */
const GATEWAY_FLAG_PREFIXES = ['enable-gateway-', 'enable-fulfillment-'] as const;

const isGatewayFlag = (key: string) => GATEWAY_FLAG_PREFIXES.some((prefix) => key.startsWith(prefix));

/** One text of them all, such as "enable-gateway-gifts=true&enable-gateway-loyalty=false". */
export const formatGatewayFlags = (flags: FlagRecord) =>
  Object.entries(flags)
    .filter(([key]) => isGatewayFlag(key))
    .sort(([first], [second]) => first.localeCompare(second, 'en'))
    .map(([key, value]) => `${key}=${value}`)
    .join('&');

/** The text of the request header "x-gateway-flags". */
export const useGatewayFlags = () => formatGatewayFlags(useLDContext().flags);
