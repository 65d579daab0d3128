export interface Sound {
  isLoaded: () => boolean;
  /** Plays it from its beginning. */
  replay: () => Promise<void>;
  stop: () => Promise<void>;
  unload: () => void;
}
