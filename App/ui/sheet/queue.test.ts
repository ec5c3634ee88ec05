import { createQueue } from './queue';

it.each([
  ['', undefined],
  ['+a', 'a'],
  ['+a +b', 'a'],
  ['+a +b -a', 'b'],
  ['+a +b -b', 'a'],
  ['+a +b +c -b -a', 'c'],
  ['+a +b +a -a', 'b'],
  ['+a +b -a +a', 'b'],
  ['-a +b', 'b'],
])('after "%s" the first one is %s', (steps, first) => {
  const queue = createQueue();
  let heard = queue.first();
  queue.subscribe(() => {
    heard = queue.first();
  });
  for (const [sign, id = ''] of steps.split(' ').filter(Boolean)) {
    if (sign === '+') queue.join(id);
    else queue.leave(id);
  }
  expect(queue.first()).toBe(first);
  expect(heard).toBe(first);
});
