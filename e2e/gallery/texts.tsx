import { View } from 'react-native';
import {
  Body,
  Body0,
  Body1,
  Body2,
  Body3,
  Caption,
  Heading,
  Headline1,
  Headline2,
  Headline3,
  Headline4,
  Headline5,
  Headline6,
  LargeTitle,
  SubHeading,
  Subtitle,
  Title,
} from '../../App/ui/base/text';
import { Box, Tag, ThemeText, useTheme } from '../../App/ui/base/themeText';

const sample = 'Gå på nett 4,5 GB';
const named = {
  Caption,
  SubHeading,
  Subtitle,
  Heading,
  Title,
  LargeTitle,
  Body0,
  Body1,
  Body2,
  Body3,
  Headline1,
  Headline2,
  Headline3,
  Headline4,
  Headline5,
  Headline6,
};
const flags = ['highlight', 'bold', 'big', 'dimmed', 'emphasize', 'error', 'available'] as const;

export function TextsSection() {
  const variants = Object.keys(useTheme().textVariants) as (keyof ReturnType<typeof useTheme>['textVariants'])[];
  return (
    <View>
      {Object.entries(named).map(([name, Text]) => (
        <Text key={name} accessibilityRole="text">{`${name} ${sample}`}</Text>
      ))}
      {flags.map((flag) => (
        <Body key={flag} {...{ [flag]: true }}>{`Body ${flag} ${sample}`}</Body>
      ))}
      {variants.map((variant) => (
        <ThemeText key={variant} variant={variant} numberOfLines={1}>
          {variant}
        </ThemeText>
      ))}
      <Box flexDirection="row" gap="sm" mt="md">
        <Tag type="primary" label="primary" />
        <Tag type="inverted" label="inverted" />
        <Tag type="yellow" label="yellow" />
      </Box>
    </View>
  );
}
