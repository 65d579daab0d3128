import { memo } from 'react';
import { useRumPageView } from '@/core/performance/useRumPageView';
import type { Product } from '@/menu/model/menuObject';
import { ProductDetail } from '../page/ProductDetail';
import { ProductWizardProvider } from '../providers/ProductWizardProvider';

/** The page of an item, combo or picker. It fills its screen, and brings its own scroll view and footer. */
export const ProductWizard = memo(function ProductWizard({ product }: { product: Product }) {
  useRumPageView('product-wizard', 'Product Wizard');
  return (
    <ProductWizardProvider product={product}>
      <ProductDetail />
    </ProductWizardProvider>
  );
});
