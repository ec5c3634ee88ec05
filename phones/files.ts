import type { NativeModule } from './modules';

/** The phone's files, texts by address, and the native module that keeps them. */
export function createFileSystem(files: Map<string, string>): NativeModule {
  class Place {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    validatePath() {}
    create() {}
  }
  class File extends Place {
    get exists() {
      return files.has(this.uri);
    }
    write(content: string | Uint8Array) {
      files.set(this.uri, Buffer.from(content as string).toString());
    }
    async text() {
      return files.get(this.uri);
    }
    delete() {
      files.delete(this.uri);
    }
  }
  class Directory extends Place {
    exists = true;
    listAsRecords() {
      return [...files.keys()].filter((uri) => uri.startsWith(this.uri)).map((uri) => ({ isDirectory: false, uri }));
    }
    delete() {
      for (const { uri } of this.listAsRecords()) files.delete(uri);
    }
  }
  return {
    cacheDirectory: 'file:///cache',
    FileSystemFile: File,
    FileSystemDirectory: Directory,
    async downloadFileAsync(address: string, { uri }: File, { headers }: RequestInit) {
      const response = await fetch(address, { headers });
      if (!response.ok) throw new Error(`${address} was answered with ${response.status}`);
      files.set(uri, await response.text());
      return uri;
    },
  };
}
