import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { GlobalConfig } from '../../rules/GlobalConfig';

export class PBKDF2Encoder {
  /** Derives a key from a password, in hexadecimal. Its size counts in words of four bytes. */
  static encode(text: string, salt = GlobalConfig.instance.getIniInfo('passwordSalt') ?? '', iterations = 100, keySize = 5): string {
    return bytesToHex(pbkdf2(sha256, text, salt, { c: iterations, dkLen: keySize * 4 }));
  }
}
