const fileName = 'tavik-esim.png';

/** Opens the browser's share sheet with a PNG picture, or saves the picture where there is none. */
export async function shareImage(base64: string): Promise<void> {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  const files = [new File([bytes], fileName, { type: 'image/png' })];
  if (!navigator.canShare?.({ files })) {
    save(files[0]!);
    return;
  }
  await navigator.share({ files }).catch((error) => {
    if (error?.name !== 'AbortError') throw error;
  });
}

function save(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  URL.revokeObjectURL(link.href);
}

export function forgetSharedImage(): void {}
