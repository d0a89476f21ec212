import { siteHosts } from './siteHosts';

test.each([
  ['https://www.vantrel.in/', ['vantrel.in', 'www.vantrel.in']],
  ['https://vantrel.co.in/', ['vantrel.co.in', 'www.vantrel.co.in']],
  ['http://192.168.1.5:4000/', ['192.168.1.5:4000', 'www.192.168.1.5:4000']],
])('%s is the site of these hosts only', (address, hosts) => {
  expect(siteHosts(address)).toEqual(hosts);
});
