import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import Ajv2020, { type ValidateFunction } from 'ajv/dist/2020';
import addFormats from 'ajv-formats';
import { parse } from 'yaml';
import { createPathFinder, type PathEntry } from './paths';

/** References to the schemas of an operation's answers, by status. */
type Answers = Map<string, string>;

export interface Contract {
  /** The reason why an answer breaks the contract, or nothing. Paths and statuses without a schema pass. */
  check(method: string, path: string, status: number, body: unknown): string | undefined;
  /** The path as the contract writes it: fit for a log, for it holds no values. */
  nameOf(method: string, path: string): string | undefined;
}

type Json = Record<string, unknown>;
const record = (value: unknown): Json => (typeof value === 'object' && value !== null ? (value as Json) : {});
const pointer = (...keys: string[]) =>
  keys.map((key) => `/${encodeURIComponent(key.replaceAll('~', '~0').replaceAll('/', '~1'))}`).join('');

function readOperations(file: string, text: string, ajv: Ajv2020): PathEntry<Answers>[] {
  const document = record(parse(text));
  const base = `contract:/${file}`;
  ajv.addSchema(document, base);

  /** A response stands in its place or is named by `$ref` within the same document. */
  const place = (at: string[], response: Json): string[] => {
    const named = response.$ref;
    return typeof named === 'string' && named.startsWith('#/') ? named.slice(2).split('/') : at;
  };
  const find = (at: string[]) => at.reduce<Json>((inner, key) => record(inner[key]), document);

  const operations: PathEntry<Answers>[] = [];
  for (const [template, methods] of Object.entries(record(document.paths))) {
    for (const [method, operation] of Object.entries(record(methods))) {
      const answers: Answers = new Map();
      for (const [status, response] of Object.entries(record(record(operation).responses))) {
        const at = place(['paths', template, method, 'responses', status], record(response));
        const schema = [...at, 'content', 'application/json', 'schema'];
        if (Object.keys(find(schema)).length === 0) continue;
        answers.set(status, `${base}#${pointer(...schema)}`);
      }
      operations.push({ method: method.toUpperCase(), template, value: answers });
    }
  }
  return operations;
}

/** Reads the OpenAPI documents of a folder. */
export function readContract(folder: string): Contract {
  const ajv = new Ajv2020({ strict: false, allErrors: true });
  addFormats(ajv);
  const files = readdirSync(folder).filter((file) => file.endsWith('.yaml'));
  const find = createPathFinder(
    files.flatMap((file) => readOperations(file, readFileSync(path.join(folder, file), 'utf8'), ajv)),
  );

  // Compiled on first use: the whole contract at once would hold the start up.
  const validators = new Map<string, ValidateFunction>();
  const validatorOf = (reference: string) => {
    const validator = validators.get(reference) ?? ajv.compile({ $ref: reference });
    validators.set(reference, validator);
    return validator;
  };

  return {
    check: (method, requested, status, body) => {
      const answers = find(method, requested)?.value;
      const reference = answers?.get(String(status)) ?? answers?.get('default');
      if (!reference) return undefined;
      if (body === undefined) return 'the answer is empty';
      const validate = validatorOf(reference);
      if (validate(body)) return undefined;
      return ajv.errorsText(validate.errors, { dataVar: 'answer', separator: '; ' });
    },
    nameOf: (method, requested) => find(method, requested)?.template,
  };
}
