import { useEffect, useEffectEvent, useState } from 'react';
import { type ImageProps, type ImageStyle, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

type VectorImageProps = Omit<ImageProps, 'source' | 'style' | 'width' | 'height'> & {
  url: string;
  /** Gives the size. */
  style?: StyleProp<ImageStyle>;
  onReady?: () => void;
};

async function readDrawing(url: string): Promise<string | null> {
  try {
    const response = await fetch(url);
    return response.ok ? await response.text() : null;
  } catch {
    return null;
  }
}

/** Phones have no picture view for vector files: the file is read and drawn here. */
export function VectorImage({ url, style, onReady, ...rest }: VectorImageProps) {
  const [xml, setXml] = useState<string | null>(null);
  const report = useEffectEvent(() => onReady?.());
  useEffect(() => {
    let wanted = true;
    readDrawing(url).then((text) => {
      if (!wanted) return;
      setXml(text);
      report();
    });
    return () => {
      wanted = false;
    };
  }, [url]);

  return (
    <View {...(rest as ViewProps)} style={style as StyleProp<ViewStyle>}>
      {xml && <SvgXml xml={xml} width="100%" height="100%" onError={() => {}} />}
    </View>
  );
}
