import { StringUtils } from './StringUtils';

/**
 * Fills the placeholders of an address. Every value is encoded as part of a query, so it can neither add a key nor cut
 * the address off; the address must not be encoded again. Only a host that begins the address stays as it is.
 */
export function fillUrl(template: string, ...values: (string | number)[]): string {
  return StringUtils.substitute(template, ...values.map((value, i) => (i === 0 && template.startsWith('{0}') ? value : encodeURIComponent(value))));
}
