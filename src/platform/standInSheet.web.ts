/**
 * Builds a modal dialog with a title, some lines of text and one button per choice, and hands back
 * the choice through the dialog's own return value. The dialog is made anew for each call and
 * leaves the page when it closes.
 */
const SHEET_STYLE = `margin: auto 0 0; width: 100%; max-width: none; box-sizing: border-box; padding: 8px 24px 24px;
  border: 0; border-radius: 16px 16px 0 0; font: 16px/1.5 system-ui, sans-serif`;
const BUTTON_STYLE = 'display: block; width: 100%; min-height: 48px; margin-top: 8px; font: inherit';

const element = (tag: string, textContent: string) =>
  Object.assign(document.createElement(tag), { textContent });

/**
 * A stand-in for sheets that a phone's system would show. Resolves to the pressed button; Escape presses the last
 * one.
 */
export function showStandInSheet<Choice extends string>(
  title: string,
  lines: readonly string[],
  choices: readonly Choice[],
) {
  const sheet = document.createElement('dialog');
  sheet.ariaLabel = title;
  sheet.style.cssText = SHEET_STYLE;
  sheet.append(element('h2', `${title} (stand-in)`), ...lines.map((line) => element('div', line)));
  for (const choice of choices) {
    const button = element('button', choice);
    button.style.cssText = BUTTON_STYLE;
    button.onclick = () => sheet.close(choice);
    sheet.append(button);
  }
  document.body.append(sheet);
  sheet.showModal();
  return new Promise<Choice>((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      // Escape closes the dialog without a return value, so the last choice steps in: with "Pay"
      // and "Cancel", Escape gives "Cancel".
      resolve((sheet.returnValue || choices.at(-1)) as Choice);
    };
  });
}
