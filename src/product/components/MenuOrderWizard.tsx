import { memo, useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useSwitchCartMethodDialog } from '@/loyalty/components/useSwitchCartMethodDialog';
import { MenuListLoading } from '@/menu/components/placeholders';
import type { Product } from '@/menu/model/menuObject';
import { LayoutContainer } from '../legacy/layoutStyles';
import { Wizard } from '../legacy/Wizard';
import { WizardProvider } from '../legacy/WizardProvider';

/** Asks a guest who is redeeming at the counter whether to order in the app instead. */
export function WizardContainer({ data }: { data: Product }) {
  const { navigate } = useNavigation();
  const { SwitchCartMethodDialog, openSwitchCartMethod, shouldShowSwitchToMobileDialog } =
    useSwitchCartMethodDialog();
  const askToSwitch = useEffectEvent(() => {
    if (shouldShowSwitchToMobileDialog) openSwitchCartMethod({ onCancel: () => navigate(routes.menu) });
  });
  useEffect(() => askToSwitch(), []);
  return (
    <>
      <Wizard data={data} />
      <SwitchCartMethodDialog />
    </>
  );
}

/** The older page of an item, combo or picker. It fills its screen, and brings its own scroll view and footer. */
export const MenuOrderWizard = memo(function MenuOrderWizard({
  data,
  loading,
}: {
  data: Product;
  loading: boolean;
}) {
  return (
    <WizardProvider>
      <LayoutContainer>{loading ? <MenuListLoading /> : <WizardContainer data={data} />}</LayoutContainer>
    </WizardProvider>
  );
});
