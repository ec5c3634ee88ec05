/** What each plan costs a month: one price, whoever has it or looks at it in the shop. */
const planPrices = {
  Nesto: 0,
  'Tavik 5 GB': 299,
  'Tavik 10 GB': 349,
  'Tavik 15 GB': 399,
  'Tavik 20 GB': 449,
  'Tavik 50 GB': 529,
  'Tavik Fri': 599,
  'Tavik Max': 649,
  'Tavik Ung 12 GB': 249,
  'Tavik Junior': 99,
  'Tavik Junior Pluss': 149,
  'Tavik Junior 3 GB': 199,
  'Tavik Bedrift 20 GB': 498.75,
  'Mobilt bredbånd 50 GB': 349,
  'Mobilt bredbånd 100 GB': 449,
  'Mobilt bredbånd 200 GB': 549,
  'MBB Weekly': 149,
};

export function planPrice(name: string): number {
  if (!(name in planPrices)) throw new Error(`The plan "${name}" has no price.`);
  return planPrices[name as keyof typeof planPrices];
}
