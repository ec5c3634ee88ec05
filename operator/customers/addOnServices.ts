import type { ValueAddedService } from '../../App/session/queries/generated/customer';
import type { Calendar } from '../dates';
import { price } from './base';

/** One service of each kind: two that are on, one to buy, and one that only customer care can turn on. */
export function addOnServicesOf(calendar: Calendar, customerNumber: string): ValueAddedService[] {
  const common: Pick<ValueAddedService, 'canOrderOrCancel' | 'customerConnections'> = {
    canOrderOrCancel: 'allowed',
    customerConnections: [{ customerNumber }],
  };
  return [
    {
      ...common,
      valueAddedServiceId: 'TAVIKTRYGG_FAMILIE',
      sanityId: 'SERVICETYPEVARIANT_TAVIKTRYGG_FAMILIE',
      name: 'Tavik Trygg Familie',
      isActive: true,
      monthlyPrice: price(129),
    },
    {
      ...common,
      valueAddedServiceId: 'ZIVEDOVURADADOR',
      sanityId: 'SERVICETYPEVARIANT_ZIVEDOVURADADOR',
      name: 'Zivedovuradador',
      isActive: true,
      // The service is shared with another customer, whose phone is insured, too.
      customerConnections: [{ customerNumber: '7005678' }, { customerNumber }],
      monthlyPrice: price(228),
      deviceInsurances: [
        {
          valueAddedServiceId: 'ZIVEDOVURADADOR_PLUSS',
          imei: '490154203237518',
          deviceName: 'Nordlys X2 256 GB',
          insuranceName: 'Zivedovuradador Pluss',
          monthlyPrice: price(139),
          startDate: calendar.date(-580),
        },
        {
          valueAddedServiceId: 'ZIVEDOVURADADOR_SKADE',
          imei: '356938035643809',
          insuranceName: 'Zivedovuradador Skade',
          monthlyPrice: price(89),
          startDate: calendar.date(-460),
        },
      ],
    },
    {
      ...common,
      valueAddedServiceId: 'TULVA',
      sanityId: 'SERVICETYPEVARIANT_TULVA',
      name: 'Tulva',
      isActive: false,
      monthlyPrice: price(49),
    },
    {
      ...common,
      valueAddedServiceId: 'TAVIKTRYGG_STANDALONE',
      sanityId: 'SERVICETYPEVARIANT_TAVIKTRYGG_STANDALONE_FREE_3MTH',
      name: 'Tavik Trygg',
      isActive: false,
      monthlyPrice: price(0),
      originalPrice: price(69),
      discount: { endDate: calendar.date(90) },
    },
  ];
}
