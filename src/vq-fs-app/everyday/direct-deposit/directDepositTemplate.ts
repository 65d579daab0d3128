/*
 * Builds the void cheque as one HTML page that needs no other file: the styles are inlined, and
 * the texts come from the copy in the current language. The account's details become rows of a
 * definition list.
 */
import { escapeHtml } from '@/core/utils/escapeHtml';
import { getCopy, getLanguage } from '../../copy/copy';

/**
 * A missing detail doesn't stop the page: its row keeps the label and has an empty value.
 */
interface AccountDetails {
  accountNumber?: string;
  branchTransitNumber?: string;
  financialInstitutionNumber?: string;
}

const STYLE = `
  body { margin: 0; padding: 6%; font: 15px/1.4 Helvetica, Arial, sans-serif; color: #3f2021; background: #fff }
  header { font-weight: 700; color: #c8102e }
  h1 { margin: 4px 0 8px; font-size: 20px; line-height: 1.2 }
  p { margin: 0 0 16px }
  section { padding: 12px 16px; border: 1px solid #9a8780; border-radius: 12px; background: #f9f5ee }
  strong { float: right; font-size: 20px; letter-spacing: 2px; color: #c8102e }
  dl { margin: 0 }
  dt { font-size: 13px; color: #65494a }
  dd { margin: 0 0 10px; font-size: 17px; font-weight: 700; overflow-wrap: anywhere }`;

/** The void cheque, as it is shown and as it is printed. */
export function getDirectDepositSetupTemplate(holder: { name: string }, details: AccountDetails) {
  const { directDeposit: copy, everydayAccount, Global } = getCopy();
  // Values pass through `escapeHtml`, so a name like `<b>` is shown as typed. Labels are inserted
  // as they are, and so are the texts below. Anything new that comes from the guest or the server
  // has to be escaped here too.
  const rows = [
    [copy.holder, holder.name],
    [everydayAccount.transitNumber, details.branchTransitNumber],
    [everydayAccount.institutionNumber, details.financialInstitutionNumber],
    [everydayAccount.accountNumber, details.accountNumber],
  ].map(([label, value = '']) => `<dt>${label}</dt><dd>${escapeHtml(value)}</dd>`);

  return `<!doctype html>
<html lang="${getLanguage()}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${copy.pageTitle}</title>
    <style>${STYLE}</style>
  </head>
  <body>
    <header>${Global.Titles.KelmsFinancial}</header>
    <h1>${copy.pageTitle}</h1>
    <p>${copy.instructions}</p>
    <section><strong>${copy.void}</strong><dl>${rows.join('')}</dl></section>
  </body>
</html>`;
}
