/*
 * Draws samples of the larger components, from formatted text to a map, on data made up in the
 * file itself. The constants at the top are shared by several sections, so a change to one shows
 * in more than one place. Pictures and the PDF are data URLs and need no download, while the
 * carousel's slides point to uploaded files. Sections that open or close something keep that state
 * themselves, and the remaining handlers do nothing. The sections are declared below ContentKit,
 * which works because they are only looked up when it is rendered.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ButtonExpandable } from "app/components/buttons/ButtonExpandable";
import { ButtonHint } from "app/components/buttons/ButtonHint";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { ButtonMenu } from "app/components/buttons/ButtonMenu";
import { ButtonRating } from "app/components/buttons/ButtonRating";
import { KitSection } from "app/components/kit/KitSection";
import { ListDocumentPdf } from "app/components/lists/ListDocumentPdf";
import { ListSearchHints } from "app/components/lists/ListSearchHints";
import { FacilityMarker } from "app/components/map/FacilityMarker";
import { MapFacilities } from "app/components/map/MapFacilities";
import { MapSearchbar } from "app/components/map/MapSearchbar";
import { AnimatedCarousel } from "app/components/media/AnimatedCarousel";
import { PdfView } from "app/components/media/PdfView";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { PhotoGallery } from "app/components/media/PhotoGallery";
import { UploadMediaModal } from "app/components/media/UploadMediaModal";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { StepIndicator } from "app/components/screen/StepIndicator";
import { StepIndicatorVertical } from "app/components/screen/StepIndicatorVertical";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { FormattedTextItemWeb } from "app/components/texts/FormattedTextItemWeb";
import { Markdown } from "app/components/texts/Markdown";
import { markdownStyles } from "app/components/texts/markdownStyles";
import { ParsedLabel } from "app/components/texts/ParsedLabel";
import { TextComment } from "app/components/texts/TextComment";
import { TextCommentTile } from "app/components/texts/TextCommentTile";
import { TextHint } from "app/components/texts/TextHint";
import { TextProfit } from "app/components/texts/TextProfit";
import { TextSection } from "app/components/texts/TextSection";
import { AddressWithDirections } from "app/components/visits/AddressWithDirections";
import { BadgeInfo } from "app/components/visits/BadgeInfo";
import { ButtonExpandableBooking } from "app/components/visits/ButtonExpandableBooking";
import { CalendarReminder } from "app/components/visits/CalendarReminder";
import { DateBooking } from "app/components/visits/DateBooking";
import { IconBasket } from "app/components/visits/IconBasket";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import {
  DEFAULT_LATITUDE,
  DEFAULT_LATITUDE_DELTA,
  DEFAULT_LONGITUDE,
  DEFAULT_LONGITUDE_DELTA,
} from "app/core/constants";
import type { CmsEntry } from "app/core/entities/content";
import { ConsultationGroupValue, type ServiceGroup, ToggleMode } from "app/core/enums";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

/**
 * Stands in where a component takes a handler but the sample has nothing to do.
 */
const nothing = () => {};
/**
 * One text for many samples, long enough to show how hints, tiles and menu buttons wrap it.
 */
const HINT = "Skierowanie jest ważne 30 dni od wystawienia, a na badania laboratoryjne bezterminowo.";
/**
 * Holds a paragraph, bold text, a list and a link, the cases an HTML renderer has to cope with. It
 * fills both the bottom sheet of one hint and the body of another.
 */
const HTML =
  '<p>Przed badaniem <b>nie jedz</b> przez 8 godzin.</p><ul><li>Zabierz dowód</li><li>Przyjdź 10 minut wcześniej</li></ul><p><a href="https://portal.zel.test">Więcej</a></p>';

/**
 * The first facility on the map and the single `facility` below share this very object; the other
 * two facilities copy it and change only the position.
 */
const address = {
  city: "Warszawa",
  street: "Długa",
  local1: "12",
  local2: "3",
  postal: "00-238",
  latitude: 52.2497,
  longitude: 21.0059,
};
/**
 * Serves as markers on the map and as hints under the search bar. The first is selected, the
 * second leaves isSelected out and so gets the unselected colour, and the third has coordinates of
 * 0 and no subtitle, to show a place without a position.
 */
const facilities = [
  { id: 1, title: "ZEL Warszawa Śródmieście", subtitle: "Długa 12", isSelected: true, address },
  {
    id: 2,
    title: "ZEL Mokotów",
    subtitle: "Puławska 15",
    address: { ...address, latitude: 52.2089, longitude: 21.0226 },
  },
  { id: 3, title: "ZEL bez położenia", address: { ...address, latitude: 0, longitude: 0 } },
];
/**
 * Used by the booking bars, the address and the vertical steps.
 */
const facility = { id: 1, name: "ZEL Warszawa Śródmieście", parkingAvailable: true, address };

/**
 * Encoding is needed because a raw "#" would end the data and begin a fragment. The fill "#496B5C"
 * becomes "%23496B5C", and "100%" becomes "100%25". It has to be declared above `pictures`, which
 * calls it while the module loads.
 */
const drawPicture = (fill: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${fill}"/><circle cx="50%" cy="50%" r="20%" fill="white"/></svg>`,
  )}`;
/**
 * One wide, one tall and one square picture, to show how the gallery fits different proportions.
 * The gallery starts at index 1, the tall one, and the Markdown sample shows the first.
 */
const pictures = [
  { url: drawPicture(color.primary, 800, 600) },
  { url: drawPicture(color.secondary, 600, 900) },
  { url: drawPicture("#496B5C", 900, 900) },
];
/**
 * A one-page document written out by hand: the catalogue leads to the page list, that to the page,
 * and the page to the stream that draws the words. Line breaks in the template are part of the
 * file. btoa throws on characters beyond Latin-1, so most Polish letters cannot be used in this
 * text.
 */
const pdf = `data:application/pdf;base64,${btoa(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>endobj
4 0 obj<</Length 46>>stream
BT /F 24 Tf 70 100 Td (Wynik badania) Tj ET
endstream endobj
trailer<</Root 1 0 R>>`)}`;
/**
 * Wraps plain names in the nested shape of a CMS answer. The index serves as id, so "start-visits"
 * becomes id 0 with the path "/uploads/start-visits.webp".
 */
const slides: CmsEntry[] = ["start-visits", "start-results", "start-family"].map((name, id) => ({
  id,
  attributes: { image: { data: { attributes: { url: `/uploads/${name}.webp` } } } },
}));

/** Formatted texts, text blocks, button variants, pictures, visits and maps in their states. */
export const ContentKit = () => (
  <View>
    <Blocks />
    <Buttons />
    <Media />
    <Visits />
    <Maps />
  </View>
);

/**
 * Variants stand next to each other with and without their optional parts: the comment tile
 * appears once filled and once with its empty text, and the section header with and without a
 * button. The Markdown sample packs headings, emphasis, a link, both kinds of list, a table and a
 * picture into one string, where "\n\n" separates the blocks.
 */
const Blocks = () => (
  <>
    <KitSection title="Podpowiedź">
      <TextHint title={HINT} />
      <TextHint title={HINT} linkText="Dowiedz się więcej" onPressLink={nothing} iconOnTop />
      <TextHint
        title={HINT}
        linkText="Jak się przygotować?"
        enableBottomSheetModal
        bottomModalTitle="bookings.prepareForYourVisit"
        bottomModalDescription={HTML}
        showMoreText=" Szczegóły znajdziesz na https://portal.zel.test/pomoc w zakładce pomoc."
      />
      <TextHint title={HINT} buttonTx="common.change" secondaryButtonTx="common.cancel" />
      <TextHint title={HTML} isHtmlContent />
    </KitSection>
    <KitSection title="Bloki tekstu">
      <TextComment labelTx="drugOrder.personnelComment" text={HINT} />
      <TextCommentTile
        titleTx="testResults.personnelComment"
        emptyTx="testResults.emptyCommentInfo"
        comment={HINT}
        personnelName="lek. Nowak Anna"
      />
      <TextCommentTile titleTx="testResults.personnelComment" emptyTx="testResults.emptyCommentInfo" />
      <TextProfit text={HINT} />
      <TextSection leftText="Imię i nazwisko" rightText="Anna Nowak" />
      <HeaderSection icon={Icons.USER} titleTx="details.contactNumber" onPressButton={nothing} />
      <HeaderSection icon={Icons.USER} titleTx="details.contactNumber" />
      <BadgeInfo badgeContent={{ tx: "common.accept", backgroundColor: color.primary }} />
    </KitSection>
    <KitSection title="Tekst sformatowany">
      <ParsedLabel label='<p>Akceptuję <a href="https://portal.zel.test/regulamin">regulamin</a><br/>i zgadzam się.</p>' />
      <FormattedTextItem text={HINT} color={color.secondary} />
      <FormattedTextItem variant={FormattedTextVariant.NumberedListText} index={0} text={HINT} />
      <FormattedTextItemWeb text={HINT} />
      <Markdown
        styles={markdownStyles}
        text={`# Szczepienia\n\nPrzyjdź **bez skierowania**, a [terminy](https://portal.zel.test) sprawdź tutaj.\n\n## Co zabrać\n\n- dowód\n- książeczkę *zdrowia*\n\n1. Pierwszy\n2. Drugi\n\n| Badanie | Czas |\n|---|---|\n| Morfologia | 1&nbsp;dzień |\n\n![Zdjęcie](${pictures[0].url})`}
      />
    </KitSection>
  </>
);

/**
 * Shows the hint button with a press, with a press on its hint, and disabled while loading. The
 * booking bars cover three kinds of visit, with the stationary one repeated as archived.
 */
const Buttons = () => (
  <KitSection title="Przyciski">
    <ButtonExpandable titleTx="common.showMore" infoTxArray={["common.accept", "alerts.payOnlineForRestLater"]} />
    <View style={styles.hintButtons}>
      <ButtonHint tx="schedule.payOnline" onPress={nothing} />
      <ButtonHint tx="schedule.payOnline" onPressHint={nothing} />
      <ButtonHint tx="schedule.payOnline" disabled isLoading />
    </View>
    <View style={styles.row}>
      <ButtonIcon preset="bookingCard" leftIcon={Icons.CALENDAR_CHANGE} tx="common.change" onPress={nothing} />
      <ButtonIcon preset="transparent" rightIcon={Icons.TRASH_CAN_RED} tx="common.delete" onPress={nothing} />
    </View>
    <ButtonIconWithSubtitle titleTx="common.changeNumber" subtitle={HINT} onPress={nothing} />
    <ButtonIconWithSubtitle titleTx="common.changeNumber" onPress={nothing} />
    <ButtonMenu icon={Icons.SETTINGS} text="Ustawienia" showRightIcon onPress={nothing} />
    <ButtonMenu text={HINT} showRightIcon onPress={nothing} />
    <ButtonRating tx="testResults.rateFacilityInGoogle" onPressRate={nothing} onPressClose={nothing} />
    <BookingBar serviceGroup={ConsultationGroupValue.Stationary} title={facility.name} icon={Icons.HOME} />
    <BookingBar serviceGroup={ConsultationGroupValue.Stationary} title={facility.name} icon={Icons.HOME} isArchived />
    <BookingBar serviceGroup={ConsultationGroupValue.Call} title="Konsultacja telefoniczna" icon={Icons.CALL} />
    <BookingBar serviceGroup={ConsultationGroupValue.VideoCall} title="Wideokonsultacja" icon={Icons.WIDEO} />
  </KitSection>
);

/**
 * Only what differs between the sample bars; BookingBar fills in the rest.
 */
type BookingBarProps = { serviceGroup: ServiceGroup; title: string; icon: Icons; isArchived?: boolean };

/**
 * Gives the expandable booking button the state it does not keep itself: whether it is open, and
 * the arrow that goes with it.
 */
const BookingBar = ({ serviceGroup, title, icon, isArchived }: BookingBarProps) => {
  // Kept in the bar, so opening one leaves the others as they are.
  const [isOpened, setIsOpened] = useState(false);
  // Only the TOGGLE mode flips the state; other modes are ignored. A closed bar shows the down
  // arrow, and after a toggle it is drawn again, opened, with the up arrow.
  return (
    <ButtonExpandableBooking
      booking={{ service: { serviceGroup }, facility, phoneToContact: "+48 600 700 800" }}
      bottomButtonContent={{ title, icon }}
      isArchived={isArchived}
      isOpened={isOpened}
      toggleIcon={isOpened ? Icons.UP_ARROW : Icons.DOWN_ARROW}
      toggleBottomButton={(mode) => mode === ToggleMode.TOGGLE && setIsOpened(!isOpened)}
      handlePhoneChangeAndNavigate={nothing}
      onPressVideoManual={nothing}
      trackAndNavigateToFacility={nothing}
    />
  );
};

/**
 * The gallery and the file chooser are mounted from the start and merely told whether to show, so
 * each has its own flag.
 */
const Media = () => {
  // Set by the button and cleared by the gallery through hideGallery.
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  // The chooser gets the setter itself and so decides on its own when to close.
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  return (
    <KitSection title="Zdjęcia i pliki">
      <AnimatedCarousel data={slides} />
      <View style={styles.row}>
        <IconBasket itemsInCart={0} onPress={nothing} />
        <IconBasket itemsInCart={3} onPress={nothing} />
        <PersonnelImage />
      </View>
      <Button text="Galeria" onPress={() => setIsGalleryOpen(true)} />
      <PhotoGallery
        documentFilesImage={pictures}
        initialIndex={1}
        isGalleryOpen={isGalleryOpen}
        hideGallery={() => setIsGalleryOpen(false)}
        infoVisible
      />
      <Button text="Dodaj plik" onPress={() => setIsChooserOpen(true)} />
      <UploadMediaModal
        includeCameraOption
        visible={isChooserOpen}
        setIsVisible={setIsChooserOpen}
        uploadImages={nothing}
        uploadDocument={nothing}
      />
      <View style={styles.document}>
        <PdfView url={pdf} />
      </View>
    </KitSection>
  );
};

/**
 * `as const` keeps the translation keys and values such as "flex-start" as exact types; otherwise
 * they would widen to string. It also makes the list readonly, which is why the indicator is given
 * a copy. The first step is aligned to the left and the last to the right, so that the row ends
 * flush at both sides.
 */
const steps = [
  {
    id: 1,
    tx: "declaration.patientDataBreak",
    checked: true,
    style: { alignItems: "flex-start" },
    textStyle: { textAlign: "left" },
  },
  { id: 2, tx: "declaration.doctorDataBreak", checked: true },
  { id: 3, tx: "declaration.nurseDataBreak", checked: false },
  {
    id: 4,
    tx: "declaration.midwifeDataBreak",
    checked: false,
    style: { alignItems: "flex-end" },
    textStyle: { textAlign: "right" },
  },
] as const;

/**
 * Dates come in different forms on purpose: a Date object, a text without a time zone, and the UTC
 * text of toISOString. The second scheduled service has a price of 0 and no personnel, next to a
 * complete one with both.
 */
const Visits = () => (
  <KitSection title="Wizyta">
    <View style={styles.row}>
      <DateBooking date={new Date()} />
      <DateBooking date="2026-05-04T08:30:00" isEnded />
    </View>
    <AddressWithDirections facility={facility} />
    <AddressWithDirections name="Konsultacja telefoniczna" />
    <CalendarReminder subTx="bookings.reminderInfo" />
    <ListDocumentPdf documentFiles={[{ fileId: "Morfologia.pdf" }, { fileId: "RTG.pdf" }]} onPressItem={nothing} />
    <StepIndicator steps={[...steps]} />
    <StepIndicatorVertical
      data={{
        slotStart: new Date().toISOString(),
        facility,
        schedules: [
          {
            name: "Konsultacja kardiologiczna",
            time: "2027-03-05T08:00:00",
            price: 150,
            personnel: { id: 1, degree: "lek.", firstName: "ANNA", lastName: "NOWAK" },
          },
          { name: "EKG spoczynkowe", time: "2027-03-05T08:20:00", price: 0 },
        ],
      }}
      onPressPersonnel={nothing}
    />
  </KitSection>
);

/**
 * Three parts work together through one flag: focus in the search bar shows the hints, and a press
 * on the map or on a hint hides them. Typing does not filter, as the list is given all the
 * facilities.
 */
const Maps = () => {
  // The form is there for its control, which the search bar needs; nothing here submits it.
  const { control } = useAppForm({ defaultValues: { facilityName: "" } });
  const [isListShown, setIsListShown] = useState(false);
  // The order matters: where siblings overlap, later ones are drawn on top, so the search bar and
  // the hints have to follow the map.
  return (
    <KitSection title="Mapa">
      <View style={styles.map}>
        <MapFacilities
          facilities={facilities}
          initialRegion={{
            latitude: DEFAULT_LATITUDE,
            longitude: DEFAULT_LONGITUDE,
            latitudeDelta: DEFAULT_LATITUDE_DELTA,
            longitudeDelta: DEFAULT_LONGITUDE_DELTA,
          }}
          renderMarkerItem={(item) => (
            <FacilityMarker
              facility={item}
              iconStyle={{ tintColor: item.isSelected ? color.secondary : color.primary }}
              onPressMarker={nothing}
            />
          )}
          onPress={() => setIsListShown(false)}
        />
        <MapSearchbar
          control={control}
          onChangeText={(text) => text}
          onFocus={() => setIsListShown(true)}
          onIconPress={nothing}
        />
        <ListSearchHints show={isListShown} hints={facilities} onPressHint={() => setIsListShown(false)} />
      </View>
    </KitSection>
  );
};

/**
 * The PDF and the map get fixed heights, so their frames do not depend on what is loaded into
 * them. The constant may stand last because the components read it only when they render.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.l },
  hintButtons: { gap: spacing.xs },
  document: { height: 200 },
  map: { height: 560 },
});
