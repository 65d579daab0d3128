import type { PostalAddress } from '../../api/table/customer/customer';

/** The body that changes a customer's address. */
export const addressMapAPI = ({
  city,
  province,
  postalCode,
  buildingNumber,
  street,
  unitNumber,
}: PostalAddress) => ({
  currentAddress: { city, province, postalCode, buildingNumber, street, ...(unitNumber && { unitNumber }) },
});
