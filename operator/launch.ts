/*
 * Runs the operator as a child process and steers it over HTTP. What the child prints is the only
 * source of its addresses, so a launch waits for that text, parses it and sends later turns and
 * resets to the address found there.
 */
import { spawn } from 'node:child_process';
import path from 'node:path';
import type { Addresses, Environment } from './addresses';
import type { DialSettings } from './dials';

export interface LaunchedOperator {
  urls: Addresses;
  /** Everything it has written so far. */
  output(): string;
  turn(changes: Partial<DialSettings>): Promise<void>;
  reset(): Promise<void>;
  /** Ends it as Ctrl-C does; answers the exit code. */
  stop(): Promise<number | null>;
}

const anyPort: Environment = {
  API_BASE_URL: 'http://localhost:0/api/',
  IDSERVER_BASE_URL: 'http://localhost:0/',
  EXTCONFIG_BASE_URL: 'http://localhost:0/',
  OPERATIONAL_MESSAGE_URL: 'http://localhost:0/messages',
  SANITY_API_HOST: 'http://localhost:0',
};

/** Starts an operator in a process of its own, for tests whose runner can't load its modules. */
export async function launchOperator(environment: Environment = {}): Promise<LaunchedOperator> {
  const child = spawn(process.execPath, ['--import', 'tsx', path.join(__dirname, 'main.ts')], {
    cwd: path.join(__dirname, '..'),
    env: { ...process.env, ...anyPort, ...environment },
  });
  let output = '';
  const ended = new Promise<number | null>((resolve) => child.once('exit', resolve));
  await new Promise<void>((resolve, reject) => {
    const listen = (chunk: Buffer) => {
      output += chunk;
      // The child prints this line after all its addresses, so the text is complete enough to
      // parse.
      if (output.includes('/dials')) resolve();
    };
    child.stdout.on('data', listen);
    child.stderr.on('data', listen);
    // "close" comes after both streams have ended, so the error holds the whole output. After a
    // successful start this rejection has no effect.
    child.once('close', (code) => reject(new Error(`The operator ended with code ${code}: ${output}`)));
  });
  const urls = Object.fromEntries([...output.matchAll(/^ +([A-Z_]+) +(http\S+)/gm)].map(([, key, url]) => [key, url]));

  const dial = async (method: string, body?: unknown) => {
    const headers = { 'Content-Type': 'application/json' };
    // The leading slash replaces the "/api/" of the base address.
    const answer = await fetch(new URL('/dials', urls.API_BASE_URL), { method, headers, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(await answer.text());
  };
  return {
    urls: urls as unknown as Addresses,
    output: () => output,
    turn: (changes) => dial('POST', changes),
    reset: () => dial('DELETE'),
    stop: () => {
      child.kill('SIGINT');
      return ended;
    },
  };
}
