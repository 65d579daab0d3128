/*
 * Closes the report of a lost card: it announces the new card through NewCardNews and offers two
 * ways on. Both footer buttons go through leaveFor, which confirms the deactivation in a toast and
 * then navigates.
 */
import { Button } from '@/vq-design-system/src';
import { useToast } from '../../components/controls/useToast';
import { Footer } from '../../components/screen/Footer';
import { getCopy } from '../../copy/copy';
import type { NavigationTarget } from '../../navigation/routes';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen } from '../components/Screen';
import { NewCardNews } from './NewCardNews';

export function ReportCardLostSuccess() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { cardCare, reissueCardScreen, Global } = getCopy();
  const copy = reissueCardScreen.successScreen;

  // Takes the route together with its params as one typed value, so that buttons with and without
  // params can share it. The first button's tabIndex ends up in CashAccountScreen, which picks its
  // tab from that parameter.
  function leaveFor(target: NavigationTarget) {
    toast.success({ message: copy.deactivatedTextMessage, duration: 3000, ctaText: Global.Button.Dismiss });
    navigateTo(navigation, target);
  }

  return (
    <Screen>
      <Header
        title={cardCare.allSet}
        showPrimaryLeftSlot={false}
        primaryRightSlotVariant="Close"
        shadow={false}
      />
      <NewCardNews
        heading={copy.subTitle}
        subHeading={copy.subHeading}
        headingSecond={cardCare.startUsing}
        subHeadingSecond={cardCare.addToWallet}
      />
      <Footer>
        <Button variant="primary" onPress={() => leaveFor({ route: 'cashAccount', params: { tabIndex: 1 } })}>
          {cardCare.viewCardDetails}
        </Button>
        <Button variant="tertiary" onPress={() => leaveFor({ route: 'cashAccountManagementScreen' })}>
          {cardCare.maybeLater}
        </Button>
      </Footer>
    </Screen>
  );
}
