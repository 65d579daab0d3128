/*
 * Builds one phrase from a list by formatting each word with its position, then gluing the pieces
 * together with nothing between them.
 */
import type { IntlShape } from 'react-intl';

export const JoinType = { CONJUCTION: 'CONJUCTION', DISJUNCTION: 'DISJUNCTION' } as const;
export type JoinType = keyof typeof JoinType;

interface ListOfWords {
  formatMessage: IntlShape['formatMessage'];
  /** Localised already. */
  list: readonly string[];
  joinType: JoinType;
}

/**
 * Index 0 is tested first, so a single word counts as 'first' and gets no joining word.
 */
const positionOf = (index: number, count: number) => {
  if (index === 0) return 'first';
  return index === count - 1 ? 'last' : 'inner';
};

/** "a, b and c", or with "or". The texts hold the separators. */
export function formatListOfWords({ formatMessage, list, joinType }: ListOfWords) {
  const id = joinType === JoinType.DISJUNCTION ? 'listOfWordsLayoutOr' : 'listOfWordsLayout';
  return list
    .map((word, index) => formatMessage({ id }, { word, position: positionOf(index, list.length) }))
    .join('');
}
