import { BlockList, isIPv4, isIPv6 } from 'node:net';

/** Own, local and reserved networks. */
const CLOSED = new BlockList();
for (const [network, bits] of [
  ['0.0.0.0', 8],
  ['10.0.0.0', 8],
  ['100.64.0.0', 10],
  ['127.0.0.0', 8],
  ['169.254.0.0', 16], // where clouds tell a machine its keys
  ['172.16.0.0', 12],
  ['192.0.0.0', 24],
  ['192.0.2.0', 24],
  ['192.88.99.0', 24],
  ['192.168.0.0', 16],
  ['198.18.0.0', 15],
  ['198.51.100.0', 24],
  ['203.0.113.0', 24],
  ['224.0.0.0', 3],
] as const)
  CLOSED.addSubnet(network, bits, 'ipv4');
for (const [network, bits] of [
  ['2001::', 23],
  ['2001:db8::', 32],
  ['2002::', 16], // carries an IPv4 address, perhaps one of those above
  ['3fff::', 20],
] as const)
  CLOSED.addSubnet(network, bits, 'ipv6');

/** The whole public IPv6 network so far; IPv4 addresses written as IPv6 lie outside. */
const OPEN = new BlockList();
OPEN.addSubnet('2000::', 3, 'ipv6');

/** Whether an IP address lies in the public internet. */
export const isPublicAddress = (address: string) =>
  isIPv4(address)
    ? !CLOSED.check(address, 'ipv4')
    : isIPv6(address) && OPEN.check(address, 'ipv6') && !CLOSED.check(address, 'ipv6');
