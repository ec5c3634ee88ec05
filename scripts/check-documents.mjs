// What the documents name in backticks must be there: a file or folder, and in ARCHITECTURE.md any name of the code.
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';

/**
 * The index still lists files deleted from the working tree, so those are dropped before anything
 * tries to read them.
 */
const files = execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard'], { encoding: 'utf8' })
  .split('\n')
  .filter((file) => fs.existsSync(file));
const code = files.filter((file) => /\.(tsx?|m?js|json|yaml)$/.test(file));
/**
 * Words of paths and of code alike, so a folder's name counts as known even if no code mentions
 * it.
 */
const names = new Set([...files, ...code.map((file) => fs.readFileSync(file, 'utf8'))].join('\n').match(/[\w-]+/g));

const isPath = (word) => /^\w[\w.-]*\/[\w./-]*$|^[\w.-]+\.(tsx?|m?js|md|json)$/.test(word);
/**
 * The end of a path is enough: tags.ts stands for App/session/contract/tags.ts.
 */
const isFile = (path) => fs.existsSync(path) || files.some((file) => file.endsWith(`/${path}`));

const problems = ['ARCHITECTURE.md', 'README.md'].flatMap((document) => {
  const named = [...fs.readFileSync(document, 'utf8').matchAll(/(?<!`)`([^`\n]+)`/g)].map(([, text]) => text);
  const paths = named.flatMap((text) => text.split(' ')).filter(isPath);
  // Dots split a name, so process.env.PATH is looked up as process, env and PATH; parts under
  // three characters are ignored.
  const words =
    document === 'README.md'
      ? []
      : named
          .filter((text) => !isPath(text))
          .join(' ')
          .match(/[A-Za-z][\w-]{2,}/g);
  const gone = [...paths.filter((path) => !isFile(path)), ...words.filter((word) => !names.has(word))];
  return gone.map((name) => `${document} names ${name}, which is nowhere`);
});
for (const problem of problems) console.error(problem);
console.log(`documents: ${problems.length} problems`);
process.exit(problems.length ? 1 : 0);
