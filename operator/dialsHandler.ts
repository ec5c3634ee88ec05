import { DialError, type DialSettings, type Dials } from './dials';
import { type Handler, Refusal, readJson, sendJson, sendPage } from './http';
import { customerPage, escapeHtml } from './signInPage';

const hint = `{
  "clockAhead": 60,
  "deliverAfter": 5000,
  "paths": {
    "GET api/v2/subscriptionlist": { "status": 500 },
    "api/customer": { "page": true },
    "api/subscriptions/*/costs": { "delay": 3000 },
    "messages": { "drop": true, "times": 1 }
  }
}`;

/** A page to turn the dials by hand. */
function dialsPage(settings: DialSettings, customerKeys: string[]): string {
  return customerPage(
    'Dials',
    `<p>They hold from the next request on. Customers: ${customerKeys.join(', ')}.</p>
<form>
<textarea id="settings" rows="16" spellcheck="false" style="font:14px/1.5 monospace;padding:.75rem">${escapeHtml(JSON.stringify(settings, null, 2))}</textarea>
<output id="outcome"></output>
<button value="POST">Set<span>Dials left out keep their place.</span></button>
<button value="DELETE">Reset<span>All dials at rest, all customers as at the start.</span></button>
</form>
<p>For example:</p>
<pre style="overflow:auto;font-size:.8rem">${escapeHtml(hint)}</pre>
<script>
  document.querySelector('form').addEventListener('submit', async (event) => {
    event.preventDefault();
    const method = event.submitter.value;
    const field = document.getElementById('settings');
    const answer = await fetch('/dials', {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: method === 'POST' ? field.value : undefined,
    });
    const content = await answer.json();
    document.getElementById('outcome').value = answer.ok ? 'Done.' : content.message;
    if (answer.ok) field.value = JSON.stringify(content, null, 2);
  });
</script>`,
    'en',
  );
}

const isThisMachine = (address = '') => /^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/.test(address);

/** The dials answer this machine alone, and only pages of their own may turn them. */
export function createDialsHandler(dials: Dials, customerKeys: string[]): Handler {
  return async (request, response) => {
    if (!isThisMachine(request.socket.remoteAddress))
      throw new Refusal(403, { message: 'The dials answer this machine only.' });
    if (request.method === 'GET' && request.headers.accept?.includes('text/html')) {
      return sendPage(response, dialsPage(dials.settings, customerKeys));
    }
    if (request.method === 'POST') {
      // A JSON request from a foreign page would need a preflight, which nobody answers here.
      if (!request.headers['content-type']?.startsWith('application/json'))
        throw new Refusal(415, { message: 'Send the dials as JSON.' });
      const changes = await readJson(request);
      if (typeof changes !== 'object' || changes === null)
        throw new Refusal(400, { message: 'Send the dials as a record.' });
      try {
        dials.turn(changes as Partial<DialSettings>);
      } catch (error) {
        if (error instanceof DialError) throw new Refusal(400, { message: error.message });
        throw error;
      }
    } else if (request.method === 'DELETE') {
      dials.reset();
    } else if (request.method !== 'GET') {
      throw new Refusal(405);
    }
    return sendJson(response, 200, dials.settings);
  };
}

export const isDialPath = (path: string) => path === '/dials';
