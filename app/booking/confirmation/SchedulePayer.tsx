import { useState } from "react";
import { VisitRow } from "app/booking/confirmation/VisitRow";
import { SelectContractModal } from "app/components/modals/SelectContractModal";
import type { Contract } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";

type SchedulePayerProps = {
  currentPayer: Contract;
  payers: Contract[];
  setCurrentPayer: (payer: Contract) => void;
};

/** Who pays for the visit. */
export const SchedulePayer = ({ currentPayer, payers, setCurrentPayer }: SchedulePayerProps) => {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const openModal = () => setIsModalVisible(true);
  return (
    <>
      <VisitRow
        icon={Icons.MEDICAL_CROSS}
        labelTx="schedule.payer"
        value={currentPayer.name}
        link={payers.length > 1 ? { tx: "common.change", onPress: openModal } : undefined}
      />
      <SelectContractModal
        show={isModalVisible}
        titleTx="schedule.selectContract"
        list={payers}
        currentItem={currentPayer}
        onPressItem={setCurrentPayer}
        onPressClose={() => setIsModalVisible(false)}
      />
    </>
  );
};
