import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

const pictureFile = () => new File(Paths.cache, 'shared.png');

/** Opens the phone's share sheet with a PNG picture. Closing the sheet is no failure. */
export async function shareImage(base64: string): Promise<void> {
  const file = pictureFile();
  file.write(base64, { encoding: 'base64' });
  await shareAsync(file.uri, { mimeType: 'image/png', UTI: 'public.png' });
}

/** The receiving app may read the picture for a while, so it is removed only when the user goes on. */
export function forgetSharedImage(): void {
  const file = pictureFile();
  if (file.exists) file.delete();
}
