import { routes } from '../routes';
import fs from 'node:fs';
it('x', () => {
  fs.writeFileSync('/tmp/rshell/routes.json', JSON.stringify(routes, null, 1));
});
