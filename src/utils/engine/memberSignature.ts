import { sha512 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { BuildConfig } from '../../config/buildConfig';
import { addZeroToFront, byteArrayToHexString } from '../text/numbers';

/** The padded member id and the text that proves it to the booking engine. */
export type MemberSignature = [memberId: string, mid: string];

function sign(memberId: string | number, docNo: string): MemberSignature {
  const id = addZeroToFront(memberId);
  const digest = sha512(utf8ToBytes(`${id}&${docNo}&${BuildConfig.SIGNATURE_WORD}`));
  return [id, byteArrayToHexString(digest).toUpperCase()];
}

export const generateMID = async (memberId: string | number, docNo: string) => sign(memberId, docNo);

export const generateMID2 = <Result>(
  memberId: string | number,
  docNo: string,
  callback: (signature: MemberSignature) => Result,
) => callback(sign(memberId, docNo));
