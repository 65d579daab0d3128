const WHOLE_LIST = 'list';

/** Orders the requests for records that several screens load, so that no late answer replaces a newer one. */
export class ReadOrder {
  private requests = 0;
  private readonly latestShown = new Map<string, number>();

  /** Call this when a request is sent. The function it returns says whether the answer is the newest for a record. */
  begin() {
    this.requests += 1;
    const request = this.requests;
    return (id: string) => {
      if (request < (this.latestShown.get(id) ?? 0)) return false;
      this.latestShown.set(id, request);
      return true;
    };
  }

  /**
   * Call this when a request for a whole list is sent. The function it returns takes the answer's ids, and gives those
   * whose record on the screen is newer. It gives nothing if a newer list has arrived.
   */
  beginList() {
    const isNews = this.begin();
    return (ids: string[]) => (isNews(WHOLE_LIST) ? ids.filter((id) => !isNews(id)) : undefined);
  }

  /** For a record that the guest has just changed: answers to earlier requests are ignored. */
  outdate(id: string) {
    this.begin()(id);
  }
}
