/** What the CMS adds to a service: texts for those who have it and for those who may buy it. */
export type ServiceEnrichment<Content = unknown, Buttons = unknown, OrderTexts = unknown, Fallback = unknown> = {
  productContent?: Content | null;
  offeringContent?: Content | null;
  productButtonList?: Buttons | null;
  offeringButtonList?: Buttons | null;
  productOrderConfirm?: OrderTexts | null;
  offeringOrderConfirm?: OrderTexts | null;
  fallbackBlock?: Fallback | null;
};

export type EnrichmentViewModel<Content, Buttons, OrderTexts, Fallback> = {
  ui?: Content | null;
  buttonList?: Buttons | null;
  orderConfirm?: OrderTexts | null;
  fallbackBlock?: Fallback | null;
};

export function getOfferingAndProductEnrichmentViewModel<Content, Buttons, OrderTexts, Fallback>(
  document: ServiceEnrichment<Content, Buttons, OrderTexts, Fallback> | null | undefined,
  isProduct = false,
): EnrichmentViewModel<Content, Buttons, OrderTexts, Fallback> | null {
  if (!document) return null;
  const { fallbackBlock } = document;
  return isProduct
    ? {
        ui: document.productContent,
        buttonList: document.productButtonList,
        orderConfirm: document.productOrderConfirm,
        fallbackBlock,
      }
    : {
        ui: document.offeringContent,
        buttonList: document.offeringButtonList,
        orderConfirm: document.offeringOrderConfirm,
        fallbackBlock,
      };
}
