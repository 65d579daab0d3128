// Grows the doughnuts to 500. Import it before the servers, which build their menu when they are loaded.
import { doughnuts } from '../../backend/content/menu/bakery.ts';
import type { ItemRow } from '../../backend/content/menu/rows.ts';

const rows = doughnuts as ItemRow[];
for (const [index, row] of rows.entries()) {
  if (rows.length < 500) rows.push({ ...row, id: `doughnut-${index}`, picture: row.picture ?? row.id });
}
