/*
 * Renders a guide that runs through the common Markdown elements, then a short text with its own
 * colour and paragraph style.
 */
import { View } from 'react-native';
import { useColors } from '../../App/ui/base/appearance';
import { MarkdownBody } from '../../App/ui/text/MarkdownBody';

/**
 * The lines stay flush left because indentation has meaning in Markdown: the three spaces before
 * the nested bullet place it under step 2. Backticks are escaped, as they would otherwise end the
 * template literal.
 */
const guide = `# Slik gjør du det
Et avsnitt med **fet tekst**, *kursiv* og en [lenke som går over flere linjer på telefonen](https://example.com).

## Data
1. Gå til **Innstillinger**
2. Velg [mobildata](https://example.com)
   - Nummerert, også her
3. Slå av og på telefonen

### MMS
- Første punkt, som er langt nok til å gå over mer enn én linje på en vanlig telefon
- Andre punkt

#### Til slutt
> Et sitat

\`\`\`
kode
\`\`\`

| Navn | Verdi |
|---|---|
| APN | internett |

---
`;

export const MarkdownSection = () => (
  <View>
    <MarkdownBody>{guide}</MarkdownBody>
    <MarkdownBody textColor={useColors().dimmed} style={{ paragraph: { textAlign: 'center', marginBottom: 0 } }}>
      {'Midtstilt **(49 kr)** og grå\n\n- med punkt'}
    </MarkdownBody>
  </View>
);
