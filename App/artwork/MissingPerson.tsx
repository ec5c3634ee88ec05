import { Drawing, type DrawingData } from './Drawing';
import { illustrations } from './illustrations';

const missingPerson: DrawingData = { ...illustrations.MissingUser, size: { w: 61, h: 61, by: 'fixed' } };

export const MissingPerson = () => <Drawing of={missingPerson} />;
