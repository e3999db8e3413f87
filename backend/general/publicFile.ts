import { type LookupAddress, lookup } from 'node:dns';
import { get as getPlain } from 'node:http';
import { get as getSecure } from 'node:https';
import { BlockList, isIP, isIPv6, type LookupFunction } from 'node:net';

/** This machine and its local network. Callers must not be able to make the server fetch from there. */
const closed = new BlockList();
for (const [net, prefix] of [
  ...([
    ['0.0.0.0', 8],
    ['10.0.0.0', 8],
    ['100.64.0.0', 10],
    ['127.0.0.0', 8],
    ['169.254.0.0', 16],
  ] as const),
  ...([
    ['172.16.0.0', 12],
    ['192.168.0.0', 16],
    ['224.0.0.0', 3],
  ] as const),
])
  closed.addSubnet(net, prefix);
for (const [net, prefix] of [
  ['::', 127],
  ['fc00::', 7],
  ['fe80::', 10],
  ['ff00::', 8],
] as const)
  closed.addSubnet(net, prefix, 'ipv6');
const isClosed = (address: string) => closed.check(address, isIPv6(address) ? 'ipv6' : 'ipv4');

/** Checks the address that the connection itself uses: a moment later, the name could lead elsewhere. */
const publicLookup: LookupFunction = (host, options, answer) =>
  lookup(host, { ...options, all: true }, (error, found) => {
    const addresses = found as LookupAddress[];
    if (error ?? addresses.some(({ address }) => isClosed(address)))
      return answer(error ?? new Error(`${host} is not a public address`), []);
    return options.all ? answer(null, addresses) : answer(null, addresses[0].address, addresses[0].family);
  });

const mostBytes = 16 * 1024 * 1024;

/** Fetches a file from the public web; rejects any other address. */
export const publicFile = (address: string) =>
  new Promise<Buffer>((resolve, reject) => {
    const { protocol, hostname } = new URL(address);
    const host = hostname.replace(/^\[|\]$/g, '');
    if (!/^https?:$/.test(protocol) || (isIP(host) && isClosed(host)))
      throw new Error(`${host} is not a public address`);
    const get = protocol === 'https:' ? getSecure : getPlain;
    const request = get(address, { lookup: publicLookup, signal: AbortSignal.timeout(10_000) }, (reply) => {
      const parts: Buffer[] = [];
      let size = 0;
      if (reply.statusCode !== 200) request.destroy(new Error(`${host} answered ${reply.statusCode}`));
      reply.on('data', (part: Buffer) => {
        size += part.length;
        if (size > mostBytes) request.destroy(new Error(`${host} has too large a file`));
        parts.push(part);
      });
      reply.on('end', () => resolve(Buffer.concat(parts)));
      reply.on('error', reject);
    });
    request.on('error', reject);
  });
