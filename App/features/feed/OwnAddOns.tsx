import { Place } from './places';

/**
 * What the customer pays for herself, such as an insurance. It goes on costing money when the number is blocked after a
 * theft, moves to another operator or is taken over by an employer, so it has to be in sight then, too.
 */
export const OwnAddOns = () => <Place name="VasCard" customerNumber={null} />;
