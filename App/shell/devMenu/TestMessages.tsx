import { useState } from 'react';
import { buildValue } from '@/platform/build';
import { sendTestLink } from '@/platform/incomingLinks';
import { hasPushService, sendTestPush } from '@/platform/push';
import { Button, ButtonType } from '@/ui/controls/Button';
import { TextInputWithDefaultFont } from '@/ui/forms/TextInputWithDefaultFont';

const testPush = {
  data: { type: 'EsimReady' },
  notification: { title: 'Test push', body: 'Tap to open the home feed' },
};

/** Acts as if a push message or link had come, in builds and browsers that get none. */
export function TestMessages({ close }: { close: () => void }) {
  const [link, setLink] = useState(`https://${buildValue('DEEP_LINK_DOMAIN')}/invoices`);
  const openLink = sendTestLink;
  return (
    <>
      {!hasPushService() && (
        <Button type={ButtonType.Primary} fullWidth label="Send test push" onPress={() => sendTestPush(testPush)} />
      )}
      {openLink && (
        <>
          <TextInputWithDefaultFont aria-label="Link to open" value={link} onChangeText={setLink} />
          <Button
            type={ButtonType.Primary}
            fullWidth
            label="Open link"
            onPress={() => {
              close();
              openLink(link);
            }}
          />
        </>
      )}
    </>
  );
}
