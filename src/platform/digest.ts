import { md5 as md5Bytes } from '@noble/hashes/legacy.js';
import { sha256 as sha256Bytes } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** Digests of a text in hexadecimal, at once: the browser's own come later, and only on secure pages. */
export const md5 = (text: string): string => bytesToHex(md5Bytes(utf8ToBytes(text)));
export const sha256 = (text: string): string => bytesToHex(sha256Bytes(utf8ToBytes(text)));
