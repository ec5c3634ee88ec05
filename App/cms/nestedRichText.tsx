/*
 * Extends the drawers for short texts with two kinds of embedded object: bullet lists with icons
 * and buttons that open an external address. Text, marks and the rest stay as `createRenderConfig`
 * made them.
 */
import { openUrl } from '@/foundation/openUrl';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';
import { toListItems } from './editorialText';
import { SanityBulletList } from './InfoList';
import { type Drawers, PortableText } from './PortableText';
import { type BlockContentRendererProps, createRenderConfig, type RenderOptions, RichText } from './RichText';

/** The look of short texts, for those that may hold lists with icons and link buttons. */
export function createNestedRenderConfig(options: RenderOptions): Drawers {
  // List items are drawn with these drawers, not with the extended ones returned below, so an
  // object inside an item doesn't get the two cases added here.
  const drawers = createRenderConfig(options);
  return {
    ...drawers,
    // Stands after the spread so that it replaces an `object` drawer from the base.
    object(object) {
      switch (object._type) {
        case 'module.iconBulletList':
          return (
            <SanityBulletList
              boxed={object.config?.boxed}
              listItems={toListItems(object, (content) => <PortableText blocks={content} drawers={drawers} />)}
            />
          );
        case 'module.externalLinkButton':
          return (
            <ExternalLinkButton type={ButtonType.Secondary} label={object.label} onPress={() => openUrl(object.url)} />
          );
        default:
          return null;
      }
    },
  };
}

// No screen uses the ones below.

export const NestedBlockContentRenderer = (props: BlockContentRendererProps) => (
  <RichText {...props} createDrawers={createNestedRenderConfig} />
);
