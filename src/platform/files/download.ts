import { Directory, File, Paths } from 'expo-file-system';

const downloads = () => new Directory(Paths.cache, 'downloads');

/** Gives the file's address on the device. A file of the same name is replaced. */
export async function downloadToCache(url: string, fileName: string) {
  const directory = downloads();
  directory.create({ idempotent: true });
  const target = new File(directory, fileName.replaceAll('/', '-'));
  return (await File.downloadFileAsync(url, target, { idempotent: true })).uri;
}

export async function clearDownloads() {
  const directory = downloads();
  if (directory.exists) directory.delete();
}
