import { createHash } from 'node:crypto';
import { generateMID } from './memberSignature';

it('signs the padded member id without leading zeros in a byte', async () => {
  const bytes = [...createHash('sha512').update('0001234567&900101-14-5566&TESTWORD').digest()];
  expect(bytes.some((byte) => byte < 16)).toBe(true);
  const text = bytes.map((byte) => byte.toString(16)).join('');
  expect(await generateMID('1234567', '900101-14-5566')).toEqual(['0001234567', text.toUpperCase()]);
});
