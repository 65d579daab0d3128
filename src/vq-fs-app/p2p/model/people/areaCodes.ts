// The miniature server reads this file too, so it imports nothing.

const AREA_CODES_BY_REGION = {
  alberta: '368 403 587 780 825',
  britishColumbia: '236 250 257 604 672 778',
  manitoba: '204 431 584',
  newBrunswick: '428 506',
  newfoundlandAndLabrador: '709 879',
  novaScotiaAndPrinceEdwardIsland: '782 902',
  ontario: '226 249 289 343 365 382 416 437 519 548 613 647 683 705 742 753 807 905 942',
  quebec: '263 354 367 418 438 450 468 514 579 581 819 873',
  saskatchewan: '306 474 639',
  territories: '867',
};

export const areaCodesDirectory = Object.values(AREA_CODES_BY_REGION).flatMap((codes) => codes.split(' '));

export const isCanadianNumber = (digits: string) =>
  /\d{10}/.test(digits) && areaCodesDirectory.includes(digits.slice(0, 3));

/** Invitations go to e-mail addresses and to Canadian phones only. */
export const canBeInvited = ({ id, tel }: { id: string; tel: string | null }) => !tel || isCanadianNumber(id);
