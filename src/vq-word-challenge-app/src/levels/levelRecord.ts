/** A level as it ships. `tools/levels` makes them and holds their rules. */
export interface LevelRecord {
  id: number;
  /** The grid's rows. */
  length: number;
  /** The grid's columns. */
  width: number;
  /** The wheel, which spells the first word. */
  letters: string;
  /** "column,row,H or V,WORD", counted from 0. */
  word_placements: string[];
}
