const namesByCode = {
  AB: ['alberta'],
  BC: ['british columbia', 'colombie-britannique'],
  MB: ['manitoba'],
  NB: ['new brunswick', 'nouveau-brunswick'],
  NL: ['newfoundland and labrador', 'terre-neuve-et-labrador'],
  NT: ['northwest territories', 'territoires du nord-ouest'],
  NS: ['nova scotia', 'nouvelle-écosse'],
  NU: ['nunavut'],
  ON: ['ontario'],
  PE: ['prince edward island', 'île-du-prince-édouard'],
  QC: ['quebec', 'québec'],
  SK: ['saskatchewan'],
  YT: ['yukon'],
};

export const PROVINCE_CODES = Object.keys(namesByCode);

/** The code of a province's English or French name. Any other text stays as it is. */
export function mapProvinceToCode<Name extends string | undefined>(name: Name): string | Name {
  const lowerCase = name?.toLowerCase() ?? '';
  return Object.entries(namesByCode).find(([, names]) => names.includes(lowerCase))?.[0] ?? name;
}
