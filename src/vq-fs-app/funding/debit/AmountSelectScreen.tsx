/*
 * Shows the funding methods as tabs with the form of the selected one below. The outer screen owns
 * the selected method, the shell reports presses on the tabs, and a switch renders the matching
 * body. Debit has a working form; the others render a stub that clears the sheet's footer.
 */
import { type PropsWithChildren, useState } from 'react';
import { KeyboardAvoidingView, Platform, useWindowDimensions } from 'react-native';
import { Box, Tabs, Text, VStack } from '@/vq-design-system/src';
import { type FundingMethod, FundingTitleEnum } from '../../api/table/banking/funding';
import { getCopy } from '../../copy/copy';
import { useSheetFooter } from '../../sheets/sheetContext';
import { DebitAmountLoader } from './AmountScreen';

const FLEXIBLE = { flexGrow: 1, flexShrink: 1 };

/**
 * The tab bar works with positions in this list, both for the selected tab and for a press, so the
 * order here is the order on screen. A method that is not listed gives the index -1.
 */
const TABS = [FundingTitleEnum.debit, FundingTitleEnum.cash, FundingTitleEnum.interac, FundingTitleEnum.eft];

interface AddFundShellProps extends PropsWithChildren {
  selectedIndex: FundingMethod;
  onTabChange: (method: FundingMethod) => void;
  fundingMethods: FundingMethod[];
}

const AddFundShell = ({ selectedIndex, onTabChange, fundingMethods, children }: AddFundShellProps) => (
  <VStack space="4">
    <Tabs
      variant="pill"
      selectedIndex={(TABS as FundingMethod[]).indexOf(selectedIndex)}
      onTabPress={(index) => onTabChange(TABS[index])}
    >
      {TABS.map(
        (method) =>
          fundingMethods.includes(method) && (
            <Tabs.Tab key={method}>{getCopy().addFunds.tabs[method]}</Tabs.Tab>
          ),
      )}
    </Tabs>
    {children}
  </VStack>
);

/** A tab whose method has no form yet. It takes the debit tab's button away. */
function StubScreen({ text }: { text?: string }) {
  useSheetFooter(null);
  return <Box>{text && <Text>{text}</Text>}</Box>;
}

const CashStubScreen = () => <StubScreen text={getCopy().addFunds.cashStub} />;

const InteracStubScreen = () => <StubScreen text={getCopy().addFunds.interacStub} />;

interface AmountSelectProps {
  paymentMethodIndex: FundingMethod;
  selectedCard?: string;
  fundingMethods: FundingMethod[];
  onSuccess?: () => void;
}

/**
 * Each method renders a different component, so leaving the debit tab unmounts its form. Coming
 * back starts with no amount and fetches the cards again.
 */
function SwitchScreens({ paymentMethodIndex, selectedCard, ...props }: AmountSelectProps) {
  if (paymentMethodIndex === FundingTitleEnum.debit) {
    return <DebitAmountLoader selectedCardParam={selectedCard} {...props} />;
  }
  if (paymentMethodIndex === FundingTitleEnum.cash) return <CashStubScreen />;
  if (paymentMethodIndex === FundingTitleEnum.interac) return <InteracStubScreen />;
  return <StubScreen />;
}

export function AmountSelectScreen(props: AmountSelectProps) {
  // The prop sets the first tab and is not followed afterwards; from then on the guest's presses
  // decide.
  const [method, setMethod] = useState(props.paymentMethodIndex);
  const { width } = useWindowDimensions();
  const isAndroid = Platform.OS === 'android';
  // The offset scales with the window: a width of 400 gives 60 outside Android. In the call to
  // SwitchScreens, paymentMethodIndex must stay after the spread, or the initial method would
  // override the selected tab.
  return (
    <KeyboardAvoidingView
      behavior={isAndroid ? 'height' : 'position'}
      keyboardVerticalOffset={isAndroid ? 0 : 0.15 * width}
      style={FLEXIBLE}
    >
      <AddFundShell selectedIndex={method} onTabChange={setMethod} fundingMethods={props.fundingMethods}>
        <SwitchScreens {...props} paymentMethodIndex={method} />
      </AddFundShell>
    </KeyboardAvoidingView>
  );
}
