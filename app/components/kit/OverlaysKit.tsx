/*
 * Shows dialogs and overlays, which are opened in three ways. The alerts call store methods and
 * draw no dialog themselves; the choice dialogs are drawn in place and take their visibility from
 * the local state of an Opener; the bottom sheet is opened through a ref. Below them come
 * drop-downs and layout pieces that need no opening. The sample accounts, contracts and entries
 * are module constants shared by the sections, while the current choice is kept in each section's
 * own state.
 */
import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { KitSection } from "app/components/kit/KitSection";
import { plannedVisit } from "app/components/kit/plannedVisit";
import { ListSelectModal } from "app/components/lists/ListSelectModal";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { CalendarModal } from "app/components/modals/CalendarModal";
import { SelectContractModal } from "app/components/modals/SelectContractModal";
import { SelectModalWrapper } from "app/components/modals/SelectModalWrapper";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import { SimpleModal } from "app/components/modals/SimpleModal";
import { Loading } from "app/components/screen/Loading";
import { ProgressBar } from "app/components/screen/ProgressBar";
import { Separator } from "app/components/screen/Separator";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { Text } from "app/components/texts/Text";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { MODAL_DELAY_LONG } from "app/core/constants";
import type { AccountOption } from "app/core/entities/account";
import type { Contract } from "app/core/entities/search";
import { AccountType, Fund, Loadings } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/**
 * Builds an account whose value repeats its id and whose label joins the first name with the fixed
 * surname, so account(1, "Anna", 7182) is labelled "Anna Kowalska".
 */
const account = (id: number, firstName: string, coordinatedCareServiceId: number | null): AccountOption => ({
  id,
  value: id,
  firstName,
  lastName: "Kowalska",
  label: `${firstName} Kowalska`,
  accountType: AccountType.ADULT,
  pozDek: true,
  pesel: "",
  coordinatedCareServiceId,
});
/**
 * Two accounts have a coordinated care service and one has null, so a dialog that checks
 * eligibility meets both cases. The third also has a long first name to try the layout.
 */
const accounts = [account(1, "Anna", 7182), account(2, "Zofia", 7182), account(3, "Maria Konstancja Eleonora", null)];

const contracts: Contract[] = [
  { id: 0, name: "Płacę za siebie", type: Fund.PRV, price: 150 },
  { id: 1, name: "Narodowy Fundusz Zdrowia", type: Fund.NFZ, price: 0 },
];

/**
 * Counts down from the newest year while the ids count up: index 0 is id 1 with "Rok 2027", index
 * 7 is id 8 with "Rok 2020".
 */
const years = Array.from({ length: 8 }, (_, index) => ({ id: index + 1, label: `Rok ${2027 - index}` }));
/**
 * Created once at module load, so opening the dialog does not rebuild 5000 entries. Values start
 * at 0 and labels at 1.
 */
const manyEntries = Array.from({ length: 5000 }, (_, index) => ({ value: index, label: `Miejscowość ${index + 1}` }));

/**
 * The children are a function, not elements, because the dialog needs both the open flag and the
 * way to close itself.
 */
type OpenerProps = Pick<ButtonProps, "text"> & { children: (isOpen: boolean, close: () => void) => ReactNode };

/**
 * Calls its children on each render, closed or open, so a dialog stays in the tree and is told by
 * the flag when to show. Every Opener has its own flag, so opening one leaves the others closed.
 */
const Opener = ({ text, children }: OpenerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button preset="neutral" text={text} onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
};

const Alerts = () => {
  const { modalStore, appStore, notificationStore, authStore } = useStores().stores;
  // Used by both buttons of the alert with a list, so either answer only closes it.
  const hide = () => modalStore.setVisibleModal(false);
  // Raises the app's loading flag and lowers it after two seconds. Both calls must name the same
  // Loadings key, or the one that was raised would stay on. The timer changes the store, not
  // component state, so it still ends the loading if this page has been left by then.
  const showLoading = () => {
    appStore.setLoading(true, Loadings.APP);
    setTimeout(() => appStore.setLoading(false, Loadings.APP), 2000);
  };
  // Nothing is being saved and the progress gets no further updates here; the timer closes the
  // dialog after two seconds.
  const showProgress = () => {
    modalStore.openProgress({ size: 4, type: "document" });
    setTimeout(() => modalStore.setVisibleProgressModal(false), 2000);
  };
  // Switches the session to a guest account first and leaves it so afterwards. The content is set
  // before the notification is made visible, so that it does not appear with the previous content
  // or none.
  const showNotification = () => {
    authStore.setGuestAccount(true);
    notificationStore.setNotification({
      title: "Twoja wizyta",
      description: "Przypominamy o wizycie u internisty",
      date: "5 stycznia, 10:30",
      person: "Anna Kowalska",
      location: "ul. Długa 5, Wrocław",
      secondDescription: "Zabierz ze sobą wyniki ostatnich badań.",
    });
    notificationStore.setVisibleNotification(true);
  };
  // Each button hands the store everything its dialog needs, so a new alert takes one more button
  // and no state here. The callbacks in these dialogs only hide them again, each through the
  // setter of its own kind of dialog.
  return (
    <KitSection title="Alerty i nakładki">
      <Button preset="neutral" text="Alert" onPress={modalStore.openUnknownErrorModal} />
      <Button
        preset="neutral"
        text="Alert z numerem"
        onPress={() => modalStore.openNumberModal("schedule.slotUnavailable")}
      />
      <Button
        preset="neutral"
        text="Alert z kolumną przycisków"
        onPress={() => modalStore.openCantOrderDrugModal(true, undefined)}
      />
      <Button
        preset="neutral"
        text="Alert z listą"
        onPress={() =>
          modalStore.openAlert({
            title: "Jak przygotować się do badania krwi?",
            headerDescription: "Wynik będzie wiarygodny, jeśli:",
            descriptionList: [
              "przyjdziesz na czczo",
              "dzień wcześniej zrezygnujesz z wysiłku",
              "wypijesz szklankę wody",
            ],
            formattedTextVariant: FormattedTextVariant.NumberedListText,
            description: "W razie wątpliwości zapytaj lekarza.",
            icon: Icons.INFO,
            size: 40,
            buttons: [
              { title: "Rozumiem", onPress: hide },
              { title: "Przypomnij mi", preset: "border", onPress: hide },
            ],
          })
        }
      />
      <Button preset="neutral" text="Ładowanie aplikacji" onPress={showLoading} />
      <Button preset="neutral" text="Zapisywanie plików" onPress={showProgress} />
      <Button preset="neutral" text="Wiadomość" onPress={showNotification} />
      <Button
        preset="neutral"
        text="Potwierdzenie na chwilę"
        onPress={() => modalStore.showNotice({ tx: "bookings.bookingCanceled", isClosable: true }, MODAL_DELAY_LONG)}
      />
      <Button
        preset="neutral"
        text="Odwołanie wizyty"
        onPress={() =>
          modalStore.openCancelBooking({
            booking: plannedVisit,
            isPaid: true,
            isTooLateForRefund: true,
            isBookingServiceFree: false,
            hintText: translate("bookings.lessThen24hoursPaid"),
            // Agreeing hides the dialog and nothing else: the booking passed in is a sample, and
            // no request to cancel it is made here.
            onPressYes: () => modalStore.setVisibleCancelBookingModal(false),
          })
        }
      />
      <Button
        preset="neutral"
        text="Ponowienie recepty"
        onPress={() =>
          modalStore.openDrugReorderModal({
            accountId: undefined,
            drugsOrderableNames: ["Ibuprofen 200 mg"],
            drugsUnorderableNames: ["Amoksycylina 500 mg"],
            buttonsVertical: true,
            buttons: [{ title: "Zamawiam", onPress: () => modalStore.setVisibleDrugReorderModal(false) }],
          })
        }
      />
    </KitSection>
  );
};

/**
 * Each choice starts with the first entry of its list and is passed back as the current item, so a
 * reopened dialog gets the last choice. The calendar is different: submitting and cancelling both
 * just close it, and no date is kept.
 */
const Choices = () => {
  const [payer, setPayer] = useState(contracts[0]);
  const [patient, setPatient] = useState(accounts[0]);
  const [place, setPlace] = useState(manyEntries[0]);
  return (
    <KitSection title="Okna wyboru">
      <Opener text="Wybór płatnika">
        {(isOpen, close) => (
          <SelectContractModal
            show={isOpen}
            titleTx="modalList.offer"
            list={contracts}
            currentItem={payer}
            onPressItem={setPayer}
            onPressClose={close}
          />
        )}
      </Opener>
      <Opener text="Wybór konta">
        {(isOpen, close) => (
          <SelectUserModal
            checkCoordinatedCareEligibility
            show={isOpen}
            titleTx="modalList.customer"
            list={accounts}
            currentItem={patient}
            onPressItem={setPatient}
            onPressClose={close}
          />
        )}
      </Opener>
      <Opener text="Lista 5000 miejscowości">
        {(isOpen, close) => (
          <SelectModalWrapper show={isOpen} titleTx="modalList.facility" onPressClose={close}>
            <ListSelectModal
              list={manyEntries}
              currentItem={place}
              rightIconTx="common.see"
              onPressItem={(entry) => {
                // ListSelectModal is only the content of the wrapper and is not given close, so
                // the handler has to store the entry and then close the dialog itself. Without the
                // second call the list would stay open after a choice.
                setPlace(entry);
                close();
              }}
            />
          </SelectModalWrapper>
        )}
      </Opener>
      <Opener text="Kalendarz">
        {(isOpen, close) => <CalendarModal show={isOpen} onPressSubmit={close} onPressCancel={close} />}
      </Opener>
      <Opener text="Potwierdzenie">
        {(isOpen, close) => <SimpleModal show={isOpen} tx="auth.setPINDone" onPressClose={close} />}
      </Opener>
    </KitSection>
  );
};

const DropDowns = () => {
  // Shared by the two year lists, so a year picked in the first also becomes the value of the
  // showOnly one. The last list is empty and gets no value, which leaves it with its
  // emptyListText.
  const [year, setYear] = useState(years[0]);
  const [patient, setPatient] = useState(accounts[0]);
  return (
    <KitSection title="Listy rozwijane">
      <ListDropdownCustomer showFooter options={accounts} currentOption={patient} onChangeAccount={setPatient} />
      <ListDropdown scrollEnabled list={years} value={year} onChange={setYear} />
      <ListDropdown showOnly list={years} value={year} onChange={setYear} />
      <ListDropdown list={[]} emptyListText="Brak lekarzy" onChange={setYear} />
    </KitSection>
  );
};

const Sheet = () => {
  // Null until the sheet is mounted, hence the optional call in onPress. The sheet is opened by
  // calling present on this handle, so no open flag is kept here.
  const sheet = useRef<BottomSheetModalHandle>(null);
  return (
    <>
      <Button preset="neutral" text="Arkusz" onPress={() => sheet.current?.present()} />
      <BottomSheetModal ref={sheet} snapPoints={["50%", "75%"]} label="Arkusz">
        <Text text="Przeciągnij uchwyt, aby zobaczyć więcej." />
      </BottomSheetModal>
    </>
  );
};

/**
 * The progress is fixed at part 2 of 4 and the loading cover is never switched off, so both can be
 * looked at for as long as needed. The box of fixed height gives the cover some text to lie over.
 * The year ids are numbers, so keyExtractor turns them into the strings a list key has to be.
 */
const Layout = () => (
  <KitSection title="Układ">
    <Sheet />
    <ProgressBar part={2} size={4} />
    <Separator />
    <ListWithArrows
      data={years}
      keyExtractor={({ id }) => String(id)}
      flatListStyle={{ paddingVertical: spacing.xs, columnGap: spacing.xs }}
      renderItem={({ item }) => <Button preset="third" text={item.label} style={{ paddingHorizontal: spacing.s }} />}
    />
    <View style={{ height: 120 }}>
      <Text text="Treść pod zasłoną, na którą trzeba chwilę poczekać" />
      <Loading isLoading />
    </View>
  </KitSection>
);

/** Dialogs, overlays, drop-downs and the pieces of a screen's layout. */
export const OverlaysKit = () => (
  <View>
    <Alerts />
    <Choices />
    <DropDowns />
    <Layout />
  </View>
);
