import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatPhoneNumber } from '../../../../foundation/formatting';
import { Body, SubHeading } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { Loader } from '../../../../ui/Loader';
import { AnimatedTapView } from '../../../../ui/press';
import { ProfilePicture } from '../../../../ui/profilePicture';
import { RowLayout } from '../../../../ui/rowLayout';
import { SectionBorder } from '../../../../ui/sections';
import type { GiftSuggestion } from '../giftingRules';

type SuggestionRowProps = { data: GiftSuggestion; onPress: (suggestion: GiftSuggestion) => unknown };

/** Turns its spinner for as long as the press takes. */
export function SuggestionRow({ data, onPress }: SuggestionRowProps) {
  const [isPending, setIsPending] = useState(false);
  const number = formatPhoneNumber(data.receiverMsisdn);
  const press = async () => {
    setIsPending(true);
    await onPress(data);
    setIsPending(false);
  };
  return (
    <>
      <AnimatedTapView
        accessibilityLabel={data.username ? `${data.username} ${number}` : number}
        loading={isPending}
        disabled={isPending}
        onPress={press}
      >
        <RowLayout
          leading={<ProfilePicture name={data.username || '#'} size={48} fontSize={15} />}
          trailing={<Loader animating={isPending} style={styles.loader} />}
          style={styles.row}
        >
          <SubHeading>{data.username || number}</SubHeading>
          {data.username ? (
            <Body dimmed style={styles.number}>
              {number}
            </Body>
          ) : null}
        </RowLayout>
      </AnimatedTapView>
      <SectionBorder />
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: paddingAndMargin.md, paddingVertical: paddingAndMargin.lg },
  number: { fontSize: 14, lineHeight: 24 },
  loader: { flexGrow: 0 },
});
