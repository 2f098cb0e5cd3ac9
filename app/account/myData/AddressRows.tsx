import { DataRow } from "app/account/myData/DataRow";
import { DataRows } from "app/account/myData/DataRows";
import type { Territory } from "app/core/entities/account";

/** An address as it is saved. */
export const AddressRows = ({ territory }: { territory?: Territory }) => {
  const { code, voivodeship, county, municipality, city, street } = territory ?? {};
  const rows = [
    ["details.code", code],
    ["details.voivodeship", voivodeship?.name],
    ["details.county", county?.name],
    ["details.municipalitie", municipality?.name],
    ["details.city", city?.name],
    ["details.street", street?.name],
    ["details.homeNumber", street?.local1],
  ] as const;
  return (
    <DataRows>
      {rows.map(([tx, value]) => (
        <DataRow key={tx} labelTx={tx} text={value} />
      ))}
      {Boolean(street?.local2) && <DataRow labelTx="details.apartmentNumber" text={street?.local2} />}
    </DataRows>
  );
};
