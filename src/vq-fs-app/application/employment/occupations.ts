/*
 * Fetches occupation types and job titles and keeps them in the state of two hooks. The first
 * serves the type search: it waits for a pause in typing and lets only the answer to the latest
 * text through. The second loads the titles of one type when asked to. Both take a 404 for "no
 * match", but the first logs other failures and raises a flag, while the second rejects and leaves
 * them to its caller.
 */
import { useEffect, useRef, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted, statusOf } from '../../api/answers';
import type { OccupationCode } from '../../api/table/customer/kyc';
import type { Language } from '../../copy/copy';
import { getKYCOccupation, type OccupationQuery } from '../model/kycApi';

const TYPING_PAUSE_MS = 1500;
const OTHER_TITLE: Record<Language, string> = { en: 'Other', fr: 'Autre' };

export interface OccupationItem {
  id: string;
  value: string;
}

/**
 * The text doubles as the id, and lists use the id as their key, so the texts in one list should
 * differ.
 */
const itemOf = (value: string): OccupationItem => ({ id: value, value });

/** The back end says "no match" with a 404. */
function unlessNoMatch(error: unknown) {
  if (statusOf(error) !== 404) throw error;
  return undefined;
}

export const getOccupationData = async (query: OccupationQuery) =>
  (await accepted(getKYCOccupation(query))).codes;

/**
 * Gives an empty list for "no match" and rejects on any other failure, which lets the caller tell
 * the two apart.
 */
export async function loadOccupationData(search: string, language: Language) {
  const codes = await getOccupationData({ search, language, typeOnly: true, samplesOnly: true }).catch(
    unlessNoMatch,
  );
  return (codes ?? []).map(({ occupationType }) => itemOf(occupationType));
}

export function useOccupationTypes(language: Language) {
  const [searchValue, setSearchValue] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [occupationData, setOccupationData] = useState<OccupationItem[]>([]);
  // A ref, because an answer that arrives later must be compared with the newest text, not with
  // that of the render in which its search began.
  const latest = useRef('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    loadOccupationData('', language)
      .catch(logFsFailure('The occupations were not loaded'))
      .then((items) => {
        // Once the user has typed something, the list belongs to that search, and this first
        // answer comes too late.
        if (latest.current !== '') return;
        setHasFailed(!items);
        setOccupationData(items ?? []);
      });
    // Stops a search that is still waiting, so none starts after the unmount.
    return () => clearTimeout(pause.current);
  }, [language]);

  async function search(text: string) {
    const items = await loadOccupationData(text.toLowerCase(), language).catch(
      logFsFailure('The occupation search failed'),
    );
    // The text is compared as typed, before lower-casing. A late answer must not replace the newer
    // result or end its loading state.
    if (text !== latest.current) return;
    setIsLoading(false);
    setHasFailed(!items);
    setOccupationData(items ?? []);
  }

  // Each change cancels the waiting search, so only a text left alone for 1500 ms is sent. Loading
  // is set before the pause, so that the wait already shows.
  function handleOccupationSearch(text: string) {
    latest.current = text;
    clearTimeout(pause.current);
    setIsLoading(true);
    setSearchValue(text);
    pause.current = setTimeout(() => search(text), TYPING_PAUSE_MS);
  }

  return { searchValue, isLoading, hasFailed, occupationData, handleOccupationSearch };
}

/**
 * Keeps the titles of exactly this type, then adds at most one "Other" title, taken from whichever
 * type has it first. If no code has one, none is added.
 */
function titlesOf(codes: OccupationCode[], occupationType: string, language: Language) {
  const isOther = ({ jobTitle }: OccupationCode) => jobTitle === OTHER_TITLE[language];
  const named = codes.filter((code) => code.occupationType === occupationType && !isOther(code));
  return [...named, ...codes.filter(isOther).slice(0, 1)].map(({ jobTitle }) => itemOf(jobTitle));
}

export function useOccupationRoleTitle() {
  const [isLoading, setIsLoading] = useState(false);
  const [occupationRoleTitles, setOccupationRoleTitles] = useState<OccupationItem[]>([]);

  // After a 404 the titles held so far stay. Loading ends on failure too, which is what lets the
  // job title field offer another try.
  async function loadOccupationTypes(occupationType: string, language: Language) {
    setIsLoading(true);
    const codes = await getOccupationData({ search: occupationType, language })
      .catch(unlessNoMatch)
      .finally(() => setIsLoading(false));
    if (codes) setOccupationRoleTitles(titlesOf(codes, occupationType, language));
  }

  return { isLoading, occupationRoleTitles, loadOccupationTypes };
}
