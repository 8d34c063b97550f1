import { listOf, plain, plainRows, toText } from './plainValues';

it.each([
  [null, []],
  ['', []],
  [[], []],
  [{ id: 1 }, [{ id: 1 }]],
  [
    [{ id: 1 }, null, { id: 2 }],
    [{ id: 1 }, { id: 2 }],
  ],
])('reads the list %j', (value, expected) => expect(listOf(value)).toEqual(expected));

it.each([
  [null, ''],
  [[''], ''],
  [12, '12'],
  [['Food &amp;amp; drink'], 'Food & drink'],
  [[{ _: '30.00', $: { xmlns: '' } }], '30.00'],
  [[{ $: { 'i:nil': 'true' } }], ''],
])('reads the text %j', (value, expected) => expect(toText(value)).toBe(expected));

it('makes records plain at any depth', () => {
  const row = {
    Name: ['A &amp; B'],
    Price: [{ _: '5' }],
    Code: 2,
    isFree: [false],
    Guests: ['1', '2'],
    Room: [{ No: null }],
  };
  expect(plain(row)).toEqual({
    Name: 'A & B',
    Price: '5',
    Code: '2',
    isFree: false,
    Guests: ['1', '2'],
    Room: { No: '' },
  });
  expect(plainRows(row)).toEqual([plain(row)]);
});
