import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebViewProps } from './webViewProps';

/** A page framed by this one. Any window can post messages here, but only those of the frame are passed on. */
export function WebView({ address, title, onLoad, onMessage }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
  });

  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return <iframe ref={frame} src={address} title={title} onLoad={onLoad} style={frameStyle} />;
}

const frameStyle = { width: '100%', height: '100%', border: 0 };
