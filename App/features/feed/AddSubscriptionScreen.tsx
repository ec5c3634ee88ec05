import { useStrings } from '@/localization';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper, type ContentWrapperProps } from '@/ui/screen/ContentWrapper';
import { NoSubscriptionContent, OrderSubscriptionContent, TitleAndText } from './emptyStateCards';

/** The ways to a further subscription. */
export function AddSubscriptionScreen({ navigation }: Pick<ContentWrapperProps, 'navigation'>) {
  const { AddSubscriptionScreen: texts, Navigation } = useStrings();
  const contents = [
    <NoSubscriptionContent key="existing" />,
    <OrderSubscriptionContent key="new" />,
    <TitleAndText key="support" title={texts.supportTitle} text={texts.supportDescription} />,
  ];
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      render={() =>
        contents.map((content) => (
          <Section key={content.key}>
            <SectionContent>{content}</SectionContent>
          </Section>
        ))
      }
    />
  );
}
