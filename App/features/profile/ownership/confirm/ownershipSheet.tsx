import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { popToFeed } from '../../../../foundation/navigation';
import { useLocalized } from '../../../../localization';
import { useAppDispatch } from '../../../../session/store';
import { Body, Heading } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { getUserNotifications } from '../../../feed';

type QuestionProps = { title: string; text?: string; children?: ReactNode };

/** What one of the two parties is asked to confirm. */
export const Question = ({ title, text, children }: QuestionProps) => (
  <View style={styles.question}>
    <Heading style={styles.centered}>{title}</Heading>
    {text ? <Body style={styles.centered}>{text}</Body> : null}
    {children}
  </View>
);

/** Back on the feed, the notice that has just been answered is to be gone. */
export function useLeaveAnswered() {
  const dispatch = useAppDispatch();
  const { getLanguage } = useLocalized();
  return () => {
    popToFeed();
    dispatch(getUserNotifications(getLanguage()));
  };
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  question: { flexGrow: 1, padding: lg, gap: md },
  centered: { textAlign: 'center' },
});
