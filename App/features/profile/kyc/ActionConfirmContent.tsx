import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Illustration, type IllustrationType } from '@/ui/icons/Illustration';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';

type ActionConfirmContentProps = { illustration: IllustrationType; title: string; body: string; children: ReactNode };

/** What a sheet asks before something is done; the children are the answers. */
export const ActionConfirmContent = ({ illustration, title, body, children }: ActionConfirmContentProps) => (
  <SheetScrollView style={styles.content}>
    <Illustration type={illustration} size={160} />
    <Heading style={styles.text}>{title}</Heading>
    <Body style={styles.text}>{body}</Body>
    <View style={styles.answers}>{children}</View>
  </SheetScrollView>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: md, padding: lg },
  text: { textAlign: 'center' },
  answers: { alignSelf: 'stretch', gap: sm, marginTop: sm },
});
