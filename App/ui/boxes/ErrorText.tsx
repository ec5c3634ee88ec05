import { Body, type BodyProps } from '../base/text';
import { useSpoken } from '../controls/useSpoken';

type ErrorTextProps = Omit<BodyProps, 'children' | 'error'> & { title?: string; text?: string | null };

/** Why something has failed. Screen readers say it as soon as it shows. */
export function ErrorText({ title, text, ...rest }: ErrorTextProps) {
  useSpoken(text && title, text);
  if (!text) return null;
  return (
    <Body {...rest} error role="alert">
      {title ? <Body error bold>{`${title}\n`}</Body> : null}
      {text}
    </Body>
  );
}
