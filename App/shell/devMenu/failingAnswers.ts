import { apiClient, baseUrl } from '@/session/http/http';

/** Logging in must go on working. */
const isSpared = (url: string | undefined) => Boolean(url?.includes('/login'));

const statusText = 'Simulated 500 Internal Server Error';

function failClient(): () => void {
  const { response } = apiClient.interceptors;
  const hook = response.use((answer) => {
    if (isSpared(answer.config.url)) return answer;
    Object.assign(answer, { status: 500, statusText });
    throw new Error('Simulated error from Server');
  });
  return () => response.eject(hook);
}

function failFetch(): () => void {
  const original = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const answer = await original(input, init);
    const url = input instanceof Request ? input.url : String(input);
    if (!answer.ok || !url.startsWith(baseUrl) || isSpared(url)) return answer;
    return new Response('', { status: 500, statusText });
  };
  return () => {
    globalThis.fetch = original;
  };
}

let stops: (() => void)[] = [];

export const areAnswersFailing = (): boolean => stops.length > 0;

/** Both ways to the operator's API are made to fail, until the next call or the end of the app. */
export function toggleFailingAnswers(): void {
  if (stops.length) {
    for (const stop of stops) stop();
    stops = [];
  } else {
    stops = [failClient(), failFetch()];
  }
}
