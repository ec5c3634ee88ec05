/** A text in both languages as the server and the CMS send it. */
export type LocalizedText = { en?: string | null; no?: string | null };

export const productNames = {
  voiceRoamingPackage: { en: 'Calls and texts abroad', no: 'Vidozi Vezu & ROD' },
} satisfies Record<string, LocalizedText>;
