export interface SharedLink {
  message: string;
  url: string;
  title: string;
}

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';
