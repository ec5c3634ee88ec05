import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Contract, readContract } from './contract';

const document = `
openapi: 3.1.0
paths:
  /Pets/{id}:
    get: { responses: { '200': { $ref: '#/components/responses/Pet' } } }
    delete: { responses: { '200': { description: Gone } } }
  /pets/oldest:
    get:
      responses:
        '200': { content: { application/json: { schema: { type: ['null', string], format: date } } } }
components:
  responses: { Pet: { content: { application/json: { schema: { $ref: '#/components/schemas/Pet' } } } } }
  schemas: { Pet: { type: object, required: [id], properties: { id: { type: integer } } } }
`;

let contract: Contract;
const folder = mkdtempSync(path.join(tmpdir(), 'contract-'));
beforeAll(() => {
  writeFileSync(path.join(folder, 'pets.yaml'), document);
  contract = readContract(folder);
});
afterAll(() => rmSync(folder, { recursive: true }));

test.each<[string, string, number, unknown, RegExp | undefined]>([
  ['GET', 'pets/1', 200, { id: 1 }, undefined],
  ['GET', 'PETS/1', 200, { id: 'one' }, /id must be integer/],
  ['GET', 'pets/1', 200, {}, /required property 'id'/],
  ['GET', 'pets/1', 200, undefined, /empty/],
  ['GET', 'pets/1', 404, {}, undefined],
  ['GET', 'pets/oldest', 200, null, undefined],
  ['GET', 'pets/oldest', 200, 'yesterday', /date/],
  ['DELETE', 'pets/1', 200, 'anything', undefined],
  ['GET', 'cars/1', 200, 'anything', undefined],
])('%s %s %i %j', (method, requested, status, body, reason) => {
  const found = contract.check(method, requested, status, body);
  if (reason) expect(found).toMatch(reason);
  else expect(found).toBeUndefined();
});
