/*
 * Checks that downloaded and printed files end up in the same cache folder and are cleared
 * together. The file system is faked by `mockFiles`, a set of paths that the mocked modules add to
 * and delete from.
 */
import { clearDownloads, downloadToCache } from './download';
import { printToFile } from './printToFile';

const mockFiles = new Set<string>();
jest.unmock('./download');
jest.mock('expo-print', () => ({
  async printToFileAsync() {
    mockFiles.add('cache/Print/cheque.pdf');
    return { uri: 'cache/Print/cheque.pdf' };
  },
}));
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    static async downloadFileAsync(_url: string, target: Entry) {
      mockFiles.add(target.uri);
      return target;
    }
    /**
     * A folder counts as existing while some path starts with its own, so `create` has nothing to
     * record.
     */
    get exists() {
      return [...mockFiles].some((file) => file.startsWith(this.uri));
    }
    create() {}
    delete() {
      // Makes the last expectation meaningful: a second `clearDownloads` resolves only because it
      // checks `exists` before deleting.
      if (!this.exists) throw new Error('No such entry');
      for (const file of mockFiles) if (file.startsWith(this.uri)) mockFiles.delete(file);
    }
    async move(folder: Entry) {
      mockFiles.delete(this.uri);
      this.uri = `${folder.uri}/${this.uri.split('/').pop()}`;
      mockFiles.add(this.uri);
    }
  }
  return { Directory: Entry, File: Entry, Paths: { cache: 'cache' } };
});

test('keeps what is downloaded or printed in one folder, whatever its name, and clears it all', async () => {
  // The slash turns into a dash, so a name with "../" can't lead out of the folder.
  expect(await downloadToCache('https://bank.example/1', '../May.pdf')).toBe('cache/downloads/..-May.pdf');
  expect(await printToFile('<p>Void</p>')).toBe('cache/downloads/cheque.pdf');
  await clearDownloads();
  expect([...mockFiles]).toEqual([]);
  await expect(clearDownloads()).resolves.toBeUndefined();
});
