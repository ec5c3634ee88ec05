interface Load {
  isLoading: boolean;
  isError: boolean;
}

export type ShopView = 'error' | 'ageLimit' | 'loading' | 'empty' | 'list';

/** Nobody is told to be too young because their birthday could not be fetched. */
export function chooseShopView(
  user: Load & { isLegalAge?: boolean },
  content: Load & { isEmpty?: boolean },
  offerings: { isLoading: boolean },
): ShopView {
  const isWaiting = user.isLoading || content.isLoading;
  if (user.isError || content.isError) return isWaiting ? 'loading' : 'error';
  if (!user.isLoading && !user.isLegalAge) return 'ageLimit';
  if (isWaiting || offerings.isLoading) return 'loading';
  return content.isEmpty ? 'empty' : 'list';
}
