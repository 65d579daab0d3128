import { useLDContext } from './flagContext';
import { formatGatewayFlags } from './gatewayFlags';

/** The text of the request header "x-gateway-flags". */
export const useGatewayFlags = () => formatGatewayFlags(useLDContext().flags);
