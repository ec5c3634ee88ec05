/**
 * A phone without a phone: starts the exported code of the Android or iOS app in Node, where everything but the
 * native side is the real thing. A journey in a few lines (journey.ts tells it on both phones):
 *
 *     journey('logs in', async (phone) => {
 *       await phone.press(['Gå til innlogging', 'Go to login']);
 *       await phone.see(['Varslingssenter', 'Notification Center']);
 *     });
 *
 * Texts are what a person reads or a screen reader says; a pair is Norwegian and English. `phone.look()` lists all
 * that stands on the screen, and PHONES_LOG=1 prints the app's own log. The native side speaks through `openLink`,
 * `pressBack`, `setAppState`, `setLanguage` and, for every other kit, `emit(event, payload)`. A kit's native modules
 * are given by the names under which its JavaScript asks for them, and build values beside them as `values`:
 *
 *     journey('opens a message', tell, { modules: { RNFBMessagingModule: quiet({ getToken: async () => 'token' }) } });
 *
 * After an update of React Native, look at the doors that are filled here: its globals and how the app is started
 * (boot.ts), the drawing of views and their events (views.ts), the native modules by name (modules.ts), requests
 * (requests.ts), and the second engine in which animations run (worklets.ts).
 */
import { setTimeout as sleep, setImmediate as turn } from 'node:timers/promises';
import appConfig from '../app.config';
import type { Operator } from '../operator/main';
import { boot, type RunningApp } from './boot';
import { visit } from './browser';
import type { Memory, NativeModules } from './modules';
import { findDialog, look, type Seen } from './screen';
import type { View } from './views';

/** What is read on the screen; of a pair the first is Norwegian, the second English. */
export type Text = string | RegExp | readonly [norwegian: string | RegExp, english: string | RegExp];

export interface PhoneOptions {
  platform: 'android' | 'ios';
  language: 'nb-NO' | 'en-US';
  operator: Operator;
  /** Native modules of further kits. */
  modules?: NativeModules;
  /** Build values that differ from the defaults, by their names. */
  values?: Record<string, string>;
}

const patience = 15_000;

export class Phone {
  /** What the app threw and nobody caught, and what it logged as an error. */
  readonly faults: string[] = [];
  readonly isIos: boolean;
  #options: PhoneOptions;
  /** The texts of the files on this phone by their addresses. */
  readonly files = new Map<string, string>();
  #memory: Memory = { storage: new Map(), keychain: new Map(), files: this.files };
  #app: RunningApp | undefined;

  constructor(options: PhoneOptions) {
    this.#options = options;
    this.isIos = options.platform === 'ios';
  }

  /** Starts the app, or starts it anew with all that it has stored; with a link as when one is pressed elsewhere. */
  start(link: string | null = null): void {
    this.stop();
    const { operator, values, modules = {} } = this.#options;
    const phone = {
      ...{ link, visit, isIos: this.isIos, memory: this.#memory },
      language: () => this.#options.language,
      // A phone goes on reporting the link that opened the app when the app restarts itself.
      restart: () => this.start(link),
      config: { ...appConfig, extra: { ...appConfig.extra, ...operator.urls, ...values } },
      fault: (message: string) => void this.faults.push(message),
    };
    this.#app = boot(phone, modules);
  }

  stop(): void {
    this.#app?.stop();
    this.#app = undefined;
  }

  /** Everything on the screen that can be read or pressed. */
  look(): Seen[] {
    return look(this.#app?.views.roots ?? []);
  }

  #findAll(text: Text, role?: string): Seen[] {
    const wanted = Array.isArray(text) ? text[this.#options.language === 'nb-NO' ? 0 : 1] : text;
    const fits = (name: string) => (typeof wanted === 'string' ? name === wanted : wanted.test(name));
    return this.look().filter((seen) => fits(seen.name) && (!role || seen.role === role));
  }

  /** Waits until the app has done all that it can do right now: a person never presses between two of its steps. */
  async rest(): Promise<void> {
    const end = Date.now() + patience;
    do await turn();
    while (this.#app?.isBusy() && Date.now() < end);
  }

  /** Waits until `find` finds something, and answers with that. */
  async until<T>(find: () => T | undefined, problem: string): Promise<T> {
    for (const end = Date.now() + patience; Date.now() < end; await sleep(20)) {
      await this.rest();
      const found = find();
      if (found) return found;
    }
    const names = [...new Set(this.look().map(({ name }) => name))];
    throw new Error([problem, 'The screen shows:', ...names, ...this.faults].join('\n'));
  }

  /** Waits until this stands on the screen. */
  see(text: Text, role?: string): Promise<Seen> {
    return this.until(() => this.#findAll(text, role).at(-1), `"${text}" does not appear.`);
  }

  async seeGone(text: Text, role?: string): Promise<void> {
    await this.until(() => !this.#findAll(text, role).length, `"${text}" stays.`);
  }

  /** Waits until this can be pressed. */
  async press(text: Text, role?: string): Promise<void> {
    const { view } = await this.until(
      () => this.#findAll(text, role).findLast(({ isDisabled }) => !isDisabled),
      `"${text}" can't be pressed.`,
    );
    this.#app?.views.touch(view);
    await this.rest();
  }

  get hasKeyboard(): boolean | undefined {
    return this.#app?.views.hasKeyboard;
  }

  /** Types into the field of this name; what stood there goes. The keyboard stays open where the field isn't left. */
  async fill(field: Text, text: string, isLeft = true): Promise<void> {
    const { view } = await this.until(
      () => this.#findAll(field).find(({ view }) => /TextInput/.test(view.name)),
      `No field "${field}" appears.`,
    );
    this.#app?.views.type(view, text, isLeft);
    await this.rest();
  }

  async #findPage(name: Text): Promise<{ view: View; address: string }> {
    const { view } = await this.until(
      () => this.#findAll(name).find(({ view }) => view.name === 'RNCWebView'),
      `No page "${name}" appears.`,
    );
    const { uri } = (view.props.newSource ?? view.props.source) as { uri: string };
    return { view, address: uri };
  }

  /** Presses the button on the web page that the app shows under this name, and goes where that leads. */
  async submitPage(name: Text): Promise<void> {
    const { view, address } = await this.#findPage(name);
    const request = { url: await visit(address), lockIdentifier: 1, navigationType: 'formsubmit' };
    this.#app?.views.send(view, 'topShouldStartLoadWithRequest', request);
  }

  /** Presses the button with this id on the BankID page, which then tells the app how the identification has ended. */
  async endBankId(button = 'identify'): Promise<void> {
    const { view, address } = await this.#findPage(/BankID|Bank ID/);
    const page = await (await fetch(address)).text();
    const [, outcome = ''] = page.match(RegExp(`id="${button}" value="([^"]*)"`)) ?? [];
    this.#app?.views.send(view, 'topMessage', { data: outcome.replaceAll('&#34;', '"'), url: address });
  }

  /** Ends the process behind the page of this name, as a phone short of memory does. The app must not keep its empty view. */
  async killPage(name: Text): Promise<void> {
    const { view } = await this.#findPage(name);
    this.#app?.views.send(view, this.isIos ? 'topContentProcessDidTerminate' : 'topRenderProcessGone');
    await this.until(() => this.look().every((seen) => seen.view.tag !== view.tag), 'An empty page stays.');
  }

  /** Runs all of the app's own code once, also what only a press would load. */
  loadModules(): void {
    this.#app?.loadModules();
  }

  /** A native module's event, by the name under which its JavaScript listens. */
  emit(event: string, payload?: unknown): void {
    this.#app?.emit(event, payload);
  }

  /** A link is pressed elsewhere while the app is open. */
  openLink(url: string): void {
    this.emit('url', { url });
  }

  /** Presses Android's Back key. An open dialog has a window of its own, which takes the press. */
  pressBack(): void {
    const dialog = findDialog(this.#app?.views.roots ?? []);
    if (dialog) this.#app?.views.send(dialog, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** In the phone's settings, while the app is in the background. */
  setLanguage(language: PhoneOptions['language']): void {
    this.#options = { ...this.#options, language };
  }

  setAppState(state: 'active' | 'background'): void {
    this.emit('appStateDidChange', { app_state: state });
  }
}
