import { Body } from '../../App/ui/base/text';
import { Section, SectionContent, SectionHeader } from '../../App/ui/rows/sections';
import { ContentWrapper } from '../../App/ui/screen/ContentWrapper';

export const ScaffoldScreen = () => (
  <ContentWrapper
    firstNavbarTitle="412 34 567"
    onFirstNavbarTitlePress={() => {}}
    secondNavbarTitle="Forbruk"
    firstTitle="Forbruk denne måneden"
    secondTitle="Undertittel"
    emoji="🦥"
    render={() =>
      ['Data', 'Samtaler', 'Meldinger', 'Utland', 'Annet'].map((heading) => (
        <Section key={heading}>
          <SectionContent>
            <SectionHeader heading={heading} subheading="En linje til" />
            <Body style={{ marginBottom: 24 }}>
              Innholdet i seksjonen, som går over flere linjer på en vanlig telefon.
            </Body>
          </SectionContent>
        </Section>
      ))
    }
  />
);
