// The app in the browser with the operator behind it: `npm start`. Ctrl-C stops both.
import { spawn } from 'node:child_process';
import net from 'node:net';

const port = Number(process.env.WEB_PORT ?? 8081);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  console.error(`WEB_PORT must be a port number from 1 to 65535, not "${process.env.WEB_PORT}".`);
  process.exit(1);
}

const isFree = (host) =>
  new Promise((resolve) => {
    const probe = net.createServer();
    probe.once('error', (error) => resolve(error.code !== 'EADDRINUSE'));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });
if (!(await isFree('127.0.0.1')) || !(await isFree('::'))) {
  console.error(`Port ${port} is in use. Stop what uses it, or choose another one: WEB_PORT=8082 npm start`);
  process.exit(1);
}

const children = new Set();
let stopping = false;
function stop(code) {
  if (stopping) return;
  stopping = true;
  process.exitCode = code;
  for (const child of children) child.kill('SIGINT');
  setTimeout(() => {
    for (const child of children) child.kill('SIGKILL');
  }, 4000).unref();
}
// Sent by Ctrl-C, by another program that ends this one, and when the terminal is closed.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));

/** Starts a part. If it ends by itself, everything ends; the errors that it has printed tell why. */
function launch(name, args, env, onOutput) {
  // In a process group of its own, as Ctrl-C would otherwise reach each part twice: from the terminal and from stop().
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  children.add(child);
  child.stdout.on('data', (data) => onOutput(String(data)));
  child.stderr.on('data', (data) => process.stderr.write(data));
  child.on('exit', (code) => {
    children.delete(child);
    if (stopping) return;
    console.error(`The ${name} has stopped.`);
    stop(code || 1);
  });
}

const operatorIsUp = new Promise((resolve) => {
  let said = '';
  launch('operator', ['--import', 'tsx', 'operator/main.ts'], { WEB_PORT: String(port) }, (text) => {
    said += text;
    if (!said.includes('/dials')) return;
    const [, identityServer] = said.match(/IDSERVER_BASE_URL +(\S+)/);
    resolve({ dials: said.match(/http\S+\/dials/)[0], webSite: `${identityServer}site/` });
  });
});
const { dials, webSite } = await operatorIsUp;

launch(
  'bundler',
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port)],
  {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: 'none',
    // All screens in one script: built piece by piece, each would keep its first visitor waiting.
    EXPO_NO_METRO_LAZY: '1',
    // Without it the bundler downloads a debugger for phones, which goes on after Ctrl-C.
    EXPO_UNSTABLE_HEADLESS: '1',
    EXPO_NO_WEB_SETUP: '0',
    SELF_SERVICE_BASE_URL: process.env.SELF_SERVICE_BASE_URL ?? webSite,
  },
  (text) => /error/i.test(text) && process.stderr.write(text),
);

const address = `http://localhost:${port}`;
console.log('Building the app; the first time takes a minute or two ...');
// The bundler builds a page's script when it is first asked for. Asking here spares the first visitor the wait.
let outcome;
while (!outcome && !stopping) {
  try {
    const page = await (await fetch(address)).text();
    const script = page.match(/<script src="([^"]+)"/)?.[1];
    if (script) {
      const { ok } = await fetch(new URL(script.replaceAll('&amp;', '&'), address));
      outcome = ok ? 'The app is ready' : 'The app could not be built; once that is mended, it is here';
    }
  } catch {
    // Not up yet.
  }
  if (!outcome) await new Promise((resolve) => setTimeout(resolve, 300));
}
if (!stopping) {
  console.log(`\n${outcome}: ${address}\n(The operator's dials: ${dials}. Ctrl-C stops everything.)`);
}
