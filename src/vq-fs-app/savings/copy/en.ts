/**
 * Holds the English texts of the savings screens, one section for each screen. The French file
 * takes its type from this object, so a key added, renamed or removed here has to change there as
 * well. The agreement is a list with one entry per paragraph, and the entries must differ from
 * each other because the screen uses them as keys.
 */
export const en = {
  HisaScreen: {
    screenTitle: 'How does it work?',
    addFunds: 'Add funds',
    withdraw: 'Withdraw',
    interestEarned: 'Interest Earned',
    title: 'Transaction History',
    noTransactionFound: 'No transactions found',
    noTransactionFoundDetails: 'Your deposits, withdrawals and interest will show here.',
  },
  depositApprovedScreen: {
    headerTitle: 'Everyday Account',
    title: 'You’re approved!',
    lead: 'Read the account agreement to the end, then accept or decline it.',
    agreementTitle: 'Deposit account agreement',
    agreement: [
      'This is a sample text. It binds nobody.',
      'Your account holds Canadian dollars and has no monthly fee. You can spend or send what is available in it, and no more.',
      'Keep your card, your PIN and your password to yourself. Tell us at once if one of them is lost or stolen, or if you see a transaction that you didn’t make.',
      'You can close the account at any time. We then pay out what is left in it.',
    ],
    documentsTitle: 'Documents',
    agreementLink: 'Deposit account agreement (PDF)',
    disclosureLink: 'Deposit account disclosure (PDF)',
    scrollToEnd: 'Scroll to the end',
    accept: 'Accept',
    decline: 'Decline',
  },
};
