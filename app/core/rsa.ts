import forge from 'node-forge/lib/forge';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha1';
import { randomBytes } from '#/platform/random';

// Only the library's RSA is loaded: the whole of it would be a third of the app.

const random = (count: number) => String.fromCharCode(...randomBytes(count));
// Phones offer the library no source of randomness, and it would make do with a weak one.
forge.random.getBytesSync = random;
forge.random.getBytes = random as typeof forge.random.getBytes;

// The engine's own numbers do in one millisecond what takes the library's fifty.
const { BigInteger } = forge.jsbn;
BigInteger.prototype.modPow = function (exponent, modulus) {
  const [whole, of] = [this, modulus].map((number) => BigInt(`0x${number.toString(16)}`)) as [bigint, bigint];
  let result = 1n;
  for (const bit of exponent.toString(2)) {
    result = (result * result) % of;
    if (bit === '1') result = (result * whole) % of;
  }
  return new BigInteger(result.toString(16), 16);
};

const keyOf = (pem: string) => forge.asn1.fromDer(atob(pem.replace(/-----[^-]+-----|\s/g, '')));
const publicKey = (pem: string) => forge.pki.publicKeyFromAsn1(keyOf(pem)) as forge.pki.rsa.PublicKey;
const privateKey = (pem: string) => forge.pki.privateKeyFromAsn1(keyOf(pem)) as forge.pki.rsa.PrivateKey;

export const encrypt = (text: string, pem: string) =>
  btoa(publicKey(pem).encrypt(forge.util.encodeUtf8(text), 'RSA-OAEP'));

export const decrypt = (cipher: string, pem: string, padding: 'RSA-OAEP' | 'RSAES-PKCS1-V1_5') =>
  forge.util.decodeUtf8(privateKey(pem).decrypt(atob(cipher.replace(/\s/g, '')), padding));

export const sign = (text: string, pem: string) =>
  forge.util.bytesToHex(privateKey(pem).sign(forge.md.sha1.create().update(text, 'utf8')));
