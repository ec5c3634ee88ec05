import { useEffect, useState } from 'react';

type Callback = () => unknown;

let nextId = 0;

/** Collects the refresh callbacks of the cards on a screen, so that the screen can run them without knowing the cards. */
export class CallbackRegistry {
  registry = new Map<string, Callback>();

  static NOTHING = (): void => {};

  static getId = (): string => `GENERATED_ID_[${(nextId++).toString(36)}]`;

  /** One registry for the life of the component that calls this. */
  static useRegistry(): CallbackRegistry {
    const [registry] = useState(() => new CallbackRegistry());
    return registry;
  }

  removeCallback(id: string): void {
    this.registry.delete(id);
  }

  addCallback(callback: Callback, id = CallbackRegistry.getId()): () => void {
    if (this.registry.has(id)) throw new Error(`A callback with identifier "${id}" has already been registered.`);
    this.registry.set(id, callback);
    return () => this.removeCallback(id);
  }

  /** Keeps the newest callback of the component that calls this registered for as long as it is shown. */
  useRegister(callback: Callback): void {
    const [id] = useState(CallbackRegistry.getId);
    useEffect(() => {
      this.registry.set(id, callback);
    });
    useEffect(() => () => this.removeCallback(id), [id, this]);
  }

  /** Starts them all before it waits; their failures are ignored. */
  async execute(): Promise<void> {
    await Promise.allSettled([...this.registry.values()].map(async (callback) => callback()));
  }
}
