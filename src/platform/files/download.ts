import { Directory, File, Paths } from 'expo-file-system';

const downloads = () => new Directory(Paths.cache, 'downloads');

/** Gives the file's address on the device. A file of the same name is replaced. */
export async function downloadToCache(url: string, fileName: string) {
  const directory = downloads();
  directory.create({ idempotent: true });
  const target = new File(directory, fileName.replaceAll('/', '-'));
  return (await File.downloadFileAsync(url, target, { idempotent: true })).uri;
}

/** Moves a file that was made on the device among the downloads, so that it is cleared with them. */
export async function keepWithDownloads(uri: string) {
  const directory = downloads();
  directory.create({ idempotent: true });
  const file = new File(uri);
  await file.move(directory);
  return file.uri;
}

export async function clearDownloads() {
  const directory = downloads();
  if (directory.exists) directory.delete();
}
