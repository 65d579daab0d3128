/*
 * Combines the loaded product data, the guest's accounts and the press handler into what a product
 * selection needs to render. Loading is left to the caller: until `load` is called and succeeds,
 * `isReady` stays false unless the shared cache already has data. Selecting a product only stores
 * the choice, while `handleCardPress` starts the navigation.
 */
import { useState } from 'react';
import { useAccounts } from '../../accounts/accountSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { isOffered, statusOfApplication } from './productRules';
import { useProductPress } from './useProductPress';
import { useProductSelectionData } from './useProductSelectionData';

/** With `ignoreAccounts`, products that the guest already holds are displayed too. */
export function useProductSelection(ignoreAccounts = false) {
  const { productSelectionData, isReady, hasFailed, fetch } = useProductSelectionData();
  const { creditApplication, depositApplication, kycStatus } = productSelectionData;
  // While the accounts are undefined, `isOffered` is true for both products.
  const { accounts } = useAccounts();
  const [selectedProductOption, setSelectedProductOption] = useState<AccountType>();
  // Gets the same data as the statuses below, so a tile's label and its press go by the same load.
  const [handleCardPress, isRouting] = useProductPress(productSelectionData);

  return {
    load: fetch,
    isReady,
    /** There is no data to go by, and none on its way. */
    hasFailed: hasFailed && !isReady,
    isRouting,
    displayingCreditProduct: ignoreAccounts || isOffered(AccountType.credit, accounts, creditApplication),
    displayingDepositProduct: ignoreAccounts || isOffered(AccountType.deposit, accounts, depositApplication),
    creditStatus: statusOfApplication(creditApplication, kycStatus),
    depositStatus: statusOfApplication(depositApplication, kycStatus),
    selectedProductOption,
    onProductOptionSelected: (accountType: AccountType) => setSelectedProductOption(accountType),
    handleCardPress,
  };
}
