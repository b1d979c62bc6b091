import type { PlainAction } from './actions';
import {
  onAppend,
  onDelete,
  onModifyArrayElement,
  onResetValue,
  onToggle,
  type TargetHandler,
} from './handlers';

const pizzas = {
  list: [
    { id: 1, size: 'medium' },
    { id: 2, size: 'medium' },
  ],
  shown: false,
};

test.each<[string, TargetHandler, Omit<PlainAction, 'type'>, object]>([
  ['appends', onAppend, { target: 'list', payload: 3 }, { list: [...pizzas.list, 3] }],
  ['deletes by id', onDelete(), { target: 'list', payload: 1 }, { list: [pizzas.list[1]] }],
  ['toggles without a payload', onToggle, { target: 'shown' }, { shown: true }],
  ['takes a given false for what it is', onToggle, { target: 'shown', payload: false }, { shown: false }],
  ['resets to the first value', onResetValue({ shown: 'first' }), { target: 'shown' }, { shown: 'first' }],
  [
    'changes the element with the key',
    onModifyArrayElement(),
    { target: 'list', keyTarget: 'id', key: 2, arrayTarget: 'size', payload: 'family' },
    { list: [pizzas.list[0], { id: 2, size: 'family' }] },
  ],
  ['leaves all alone without a target', onAppend, { payload: 3 }, {}],
])('%s', (_, handler, action, change) => {
  expect(handler(pizzas, { type: 'any', ...action })).toEqual(change);
});
