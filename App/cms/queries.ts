export const componentPageQuery = `
    *[_type == "componentPage" && sanityId == $sanityId]{
        sanityId,
        components
    }[0]
    `;

export const wizardQuery = `
*[_type == "wizard" && name == $name][0] {
    steps[] -> {
        image, title, content
    }
}`;

/** What a campaign looks like in the feed. */
export const campaignEnrichmentQuery = `
*[_type == "campaignEnrichment" && sanityId == $sanityId][0] {
    iconImage, title, subtitle
}`;

/** The texts of a service, both for those who have it and for those who may buy it. */
export const subscriptionServiceEnrichmentQuery = `
*[_type == "subscriptionServiceEnrichment" && sanityId == $sanityId][0] {
    productContent, offeringContent,
    productButtonList, offeringButtonList,
    productOrderConfirm, offeringOrderConfirm,
    fallbackBlock
}`;
