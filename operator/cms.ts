import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import path from 'node:path';
import { evaluate, parse } from 'groq-js';
import { type Handler, type Log, pathOf, Refusal, readJson, refuseToken, sendJson } from './http';

const folder = path.join(__dirname, 'cms');
const imageTypes: Record<string, string> = { '.svg': 'image/svg+xml', '.png': 'image/png' };

interface Query {
  text: string;
  params: Record<string, unknown>;
}

const readDocuments = (): unknown[] =>
  readdirSync(folder)
    .filter((file) => file.endsWith('.json'))
    .flatMap((file) => JSON.parse(readFileSync(path.join(folder, file), 'utf8')));

const refuseQuery = (description: string) => new Refusal(400, { error: { type: 'queryParseError', description } });

/** Short queries stand in the address, each parameter as JSON behind a dollar sign; long ones come as a body. */
async function readQuery(request: IncomingMessage): Promise<Query> {
  if (request.method === 'POST') {
    const { query, params } = Object(await readJson(request));
    return { text: String(query ?? ''), params: Object(params ?? {}) };
  }
  const { searchParams } = pathOf(request);
  const named = [...searchParams].filter(([name]) => name.startsWith('$'));
  try {
    const params = Object.fromEntries(named.map(([name, value]) => [name.slice(1), JSON.parse(value)]));
    return { text: searchParams.get('query') ?? '', params };
  } catch {
    throw refuseQuery('Every parameter must be JSON.');
  }
}

async function runQuery({ text, params }: Query, dataset: unknown[]): Promise<unknown> {
  let tree: ReturnType<typeof parse>;
  try {
    tree = parse(text, { params });
  } catch (error) {
    throw refuseQuery(error instanceof Error ? error.message : String(error));
  }
  const value = await evaluate(tree, { dataset, params });
  return value.get();
}

/** The CMS: real GROQ queries over the documents in cms/, and their images. */
export function createCms(projectId: string, dataset: string, log: Log): Handler {
  const documents = readDocuments();
  const images = `/images/${projectId}/${dataset}/`;
  const queries = new RegExp(`^/v\\d{4}-\\d{2}-\\d{2}/data/query/${dataset}$`);

  return async (request, response) => {
    refuseToken(request, log);
    const { pathname } = pathOf(request);
    if (queries.test(pathname)) {
      const started = Date.now();
      const query = await readQuery(request);
      return sendJson(response, 200, { result: await runQuery(query, documents), ms: Date.now() - started });
    }
    const file = pathname.startsWith(images) ? pathname.slice(images.length) : '';
    const type = imageTypes[path.extname(file)];
    const image = type && readdirSync(path.join(folder, 'images')).find((name) => name === file);
    if (!image) throw new Refusal(404, { message: `The CMS has nothing at ${pathname}.` });
    response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
    response.end(readFileSync(path.join(folder, 'images', image)));
  };
}
