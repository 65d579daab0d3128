/*
 * Draws the brand's logo in its primary variant for checkout.
 */
import { BrandLogo } from '@/universal-components';

export const CheckoutIcon = () => <BrandLogo variant="primary" />;
