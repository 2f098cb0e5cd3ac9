/*
 * Turns one text table into an array of records, in the order of its rows, while the module loads.
 * The text is first cut into trimmed strings, then the cells get their keys by position alone:
 * price, spread and ids become numbers, and the words for terms stay one string. No row is
 * checked, so a bar inside a description would push the rest of its cells along by one. The names
 * also serve as keys elsewhere: slots.ts picks visit lengths by names such as Fizjoterapia, and
 * tests.ts files examinations under names such as Radiologia, so a renamed speciality has to
 * change there too.
 */
import { readTable } from "./readTable.ts";

/**
 * What doctors are, one a line: speciality; whom one books; ids of the visit, the phone and the video
 * consultation; price of the visit; how widespread (3 = every centre, 0 = only the largest one); terms as in
 * `createService`; what is treated; what the visit is for; how to prepare.
 */
const TABLE = `
Choroby wewnętrzne | internisty | 5119 5856 6886 | 190 | 3 | | nadciśnienie tętnicze; infekcje; cukrzyca typu 2; niedokrwistość; choroby tarczycy; bóle brzucha | Internista zajmuje się zdrowiem dorosłych: leczy infekcje i choroby przewlekłe, zleca badania i w razie potrzeby kieruje dalej. | Zabierz listę leków, które bierzesz, i wyniki badań z ostatniego roku.
Medycyna rodzinna | lekarza rodzinnego | 5137 5857 6887 | 180 | 3 | poz | infekcje; nadciśnienie tętnicze; cukrzyca typu 2; choroby tarczycy; astma; profilaktyka | Lekarz rodzinny zna Ciebie i Twoich bliskich, leczy na co dzień, wystawia recepty, skierowania i zwolnienia. | Zabierz listę leków, które bierzesz na stałe.
Pediatria | pediatry | 5135 5858 6888 | 200 | 3 | poz | infekcje u dzieci; alergie pokarmowe; bilanse zdrowia; kolki niemowlęce; zaburzenia wzrastania; szczepienia | Pediatra bada i leczy dzieci od pierwszych dni życia do 18. roku życia. | Zabierz książeczkę zdrowia dziecka. Dziecku musi towarzyszyć rodzic lub opiekun prawny.
Pielęgniarstwo | pielęgniarki | 1087 - - | 50 | 3 | poz | pobrania krwi; szczepienia; zastrzyki i kroplówki; opatrywanie ran; edukacja w cukrzycy | Pielęgniarka zmierzy ciśnienie i cukier, pokaże, jak podawać insulinę, i odpowie na pytania o codzienną opiekę. |
Ginekologia i położnictwo | ginekologa | 511 5864 6890 | 240 | 3 | | prowadzenie ciąży; antykoncepcja; endometrioza; zespół policystycznych jajników; mięśniaki macicy; menopauza | Ginekolog dba o zdrowie intymne, dobiera antykoncepcję, prowadzi ciążę i pomaga w czasie menopauzy. | Zapisz datę pierwszego dnia ostatniej miesiączki. Umów się po jej zakończeniu, jeśli planujesz cytologię.
Dermatologia | dermatologa | 509 - 1028 | 230 | 2 | | trądzik; łuszczyca; atopowe zapalenie skóry; znamiona; grzybica; wypadanie włosów | Dermatolog leczy choroby skóry, włosów i paznokci, ogląda też znamiona. | Przyjdź bez makijażu i lakieru na paznokciach. Zabierz kosmetyki i maści, których używasz.
Okulistyka | okulisty | 518 - - | 220 | 2 | | zaćma; jaskra; wady wzroku; zespół suchego oka; zapalenie spojówek; zwyrodnienie plamki żółtej | Okulista bada wzrok i dno oka, dobiera okulary i leczy choroby oczu. | Po badaniu dna oka przez kilka godzin nie prowadź samochodu. Zabierz swoje okulary, a soczewki kontaktowe zdejmij dzień wcześniej.
Kardiologia | kardiologa | 901 5870 6891 | 260 | 2 | nfz referral | nadciśnienie tętnicze; choroba wieńcowa; zaburzenia rytmu serca; niewydolność serca; wady zastawek; wysoki cholesterol | Kardiolog szuka przyczyny bólu w klatce piersiowej, kołatania serca i wysokiego ciśnienia. | Zabierz poprzednie wyniki EKG i echa serca oraz pomiary ciśnienia z ostatniego tygodnia.
Ortopedia | ortopedy | 918 5871 - | 250 | 2 | nfz referral | zwyrodnienia stawów; urazy kolana; ból barku; zespół cieśni nadgarstka; haluksy; ból kręgosłupa | Ortopeda leczy urazy, bóle i zwyrodnienia stawów, mięśni i kręgosłupa. | Zabierz płyty ze zdjęciami RTG lub rezonansem. Załóż wygodne ubranie.
Endokrynologia | endokrynologa | 1827 5872 6892 | 260 | 2 | nfz referral | niedoczynność tarczycy; choroba Hashimoto; nadczynność tarczycy; insulinooporność; osteoporoza; choroby nadnerczy | Endokrynolog leczy zaburzenia hormonalne, najczęściej choroby tarczycy. | Zabierz aktualne wyniki TSH, fT3 i fT4 oraz opis USG tarczycy.
Neurologia | neurologa | 916 5873 - | 260 | 2 | nfz referral | migrena; zawroty głowy; padaczka; choroba Parkinsona; rwa kulszowa; stwardnienie rozsiane | Neurolog zajmuje się bólami i zawrotami głowy, drętwieniem, zaburzeniami pamięci i snu. | Przy bólach głowy przynieś notatki: kiedy się pojawiają, jak długo trwają i co pomaga.
Otolaryngologia | laryngologa | 1693 5874 - | 230 | 2 | | zapalenie zatok; niedosłuch; szumy uszne; chrapanie; zapalenie migdałków; polipy nosa | Laryngolog leczy uszy, nos, zatoki i gardło. | Nie czyść uszu patyczkami przez kilka dni przed wizytą.
Alergologia | alergologa | 1803 5875 - | 240 | 2 | | katar sienny; astma; alergie pokarmowe; pokrzywka; uczulenie na jad owadów; alergie kontaktowe | Alergolog sprawdza, co Cię uczula, i dobiera leczenie albo odczulanie. | Jeśli planujesz testy skórne, odstaw leki przeciwhistaminowe na 7 dni. Najpierw zapytaj o to lekarza, który je przepisał.
Urologia | urologa | 1010 5876 - | 250 | 1 | | kamica nerkowa; przerost prostaty; nawracające infekcje dróg moczowych; nietrzymanie moczu; zaburzenia erekcji | Urolog leczy choroby nerek, pęcherza i prostaty, u kobiet i u mężczyzn. | Zabierz świeży wynik badania ogólnego moczu. Przyjdź z pełnym pęcherzem, lekarz może zrobić USG.
Gastroenterologia | gastrologa | 1012 5877 6893 | 260 | 1 | | refluks; choroba wrzodowa; zespół jelita drażliwego; celiakia; choroba Leśniowskiego-Crohna; stłuszczenie wątroby | Gastrolog szuka przyczyny zgagi, bólów brzucha, wzdęć i problemów z jelitami. | Przyjdź na czczo, jeśli możesz. Zabierz opisy gastroskopii i kolonoskopii.
Psychologia | psychologa | 1014 - 1015 | 200 | 1 | selfPaid | lęk; stres i wypalenie; żałoba; kryzysy w związku; trudności z samooceną | Psycholog wysłucha, pomoże zrozumieć, co się dzieje, i zaproponuje dalsze kroki. Spotkanie trwa 50 minut. |
Psychiatria | psychiatry | 1016 - 6894 | 280 | 1 | nfz | depresja; zaburzenia lękowe; bezsenność; choroba afektywna dwubiegunowa; ADHD u dorosłych | Psychiatra rozpoznaje i leczy zaburzenia nastroju, lęku i snu. Skierowanie nie jest potrzebne. | Zabierz listę leków, które bierzesz, także tych bez recepty.
Dietetyka | dietetyka | 1018 - 1019 | 170 | 1 | selfPaid | nadwaga i otyłość; insulinooporność; dieta w cukrzycy; alergie pokarmowe; dieta sportowców | Dietetyk ułoży plan żywienia do Twojego zdrowia, pracy i upodobań. | Przez trzy dni zapisuj wszystko, co jesz i pijesz. Zabierz wyniki morfologii, glukozy i lipidogramu.
Reumatologia | reumatologa | 1020 - - | 260 | 1 | nfz referral | reumatoidalne zapalenie stawów; dna moczanowa; toczeń; łuszczycowe zapalenie stawów; fibromialgia | Reumatolog zajmuje się bólem, obrzękiem i poranną sztywnością stawów. | Zabierz wyniki OB, CRP i kwasu moczowego oraz zdjęcia RTG stawów.
Diabetologia | diabetologa | 1022 5878 - | 240 | 1 | nfz referral | cukrzyca typu 1; cukrzyca typu 2; cukrzyca ciążowa; stan przedcukrzycowy; insulinooporność | Diabetolog dobiera leczenie cukrzycy i uczy, jak z nią wygodnie żyć. | Zabierz glukometr lub dzienniczek pomiarów i wynik hemoglobiny glikowanej.
Chirurgia ogólna | chirurga | 1024 - - | 230 | 1 | triage | przepukliny; kamica żółciowa; guzki podskórne; wrastające paznokcie; trudno gojące się rany | Chirurg ocenia rany, guzki i przepukliny, kwalifikuje do zabiegów i prowadzi po operacji. | Zabierz dokumentację z wcześniejszych operacji.
Choroby płuc | pulmonologa | 1026 5879 - | 250 | 1 | nfz referral | astma; przewlekła obturacyjna choroba płuc; przewlekły kaszel; bezdech senny; powikłania po infekcjach | Pulmonolog szuka przyczyny duszności i przewlekłego kaszlu. | Zabierz ostatnie RTG klatki piersiowej i inhalatory, których używasz.
Chirurgia naczyniowa | chirurga naczyniowego | 1066 - - | 260 | 1 | | żylaki; niewydolność żylna; miażdżyca tętnic nóg; zakrzepica | Chirurg naczyniowy zajmuje się żylakami, obrzękami i bólem nóg przy chodzeniu. | Załóż ubranie, które łatwo podwinąć powyżej kolan.
Rehabilitacja medyczna | lekarza rehabilitacji | 1078 - - | 210 | 1 | nfz referral | bóle kręgosłupa; stany po urazach; stany po udarze; wady postawy | Lekarz rehabilitacji układa plan ćwiczeń i zabiegów po urazach, operacjach i przy przewlekłym bólu. | Zabierz opisy badań obrazowych i wypisy ze szpitala.
Fizjoterapia | fizjoterapeuty | 1084 - 6896 | 160 | 2 | noPackage | ból pleców; urazy sportowe; rehabilitacja po operacjach; napięciowe bóle głowy; terapia dna miednicy | Fizjoterapeuta sprawdzi, skąd bierze się ból, i pokaże ćwiczenia na dziś. | Załóż strój, w którym swobodnie się poruszasz.
Stomatologia | stomatologa | 1080 - - | 150 | 2 | noPackage | próchnica; leczenie kanałowe; choroby dziąseł; protetyka; wybielanie | Przegląd zębów i dziąseł z planem leczenia i kosztorysem. | Umyj zęby przed wizytą. Zabierz zdjęcie pantomograficzne, jeśli masz.
Ortodoncja | ortodonty | 1082 - - | 200 | 1 | selfPaid | wady zgryzu; aparaty stałe; aparaty nakładkowe; leczenie dzieci | Ortodonta oceni zgryz i powie, czy i jaki aparat pomoże. |
Położnictwo | położnej | 1088 - 6897 | 120 | 2 | poz | opieka w ciąży; przygotowanie do porodu; połóg; karmienie piersią; pielęgnacja noworodka | Położna odpowie na pytania o ciążę, poród, połóg i karmienie. | Zabierz kartę przebiegu ciąży.
Medycyna pracy | lekarza medycyny pracy | 1089 - - | 160 | 1 | selfPaid | badania wstępne; badania okresowe; badania kontrolne; orzeczenia dla kierowców | Orzeczenie o zdolności do pracy lub nauki. | Zabierz skierowanie od pracodawcy, okulary i dokumentację leczenia specjalistycznego.
Hematologia | hematologa | 1060 - - | 270 | 0 | nfz referral | niedokrwistość; małopłytkowość; zaburzenia krzepnięcia; powiększone węzły chłonne | Hematolog wyjaśnia nieprawidłowe wyniki morfologii i zaburzenia krzepnięcia. | Zabierz wszystkie wyniki morfologii z ostatnich dwóch lat.
Nefrologia | nefrologa | 1062 - - | 260 | 0 | nfz referral | przewlekła choroba nerek; białkomocz; kamica nerkowa; nadciśnienie nerkopochodne | Nefrolog leczy choroby nerek i dobiera leki tak, by je chronić. | Zabierz wyniki kreatyniny, eGFR i badania ogólnego moczu.
Onkologia | onkologa | 1064 - - | 280 | 0 | nfz | diagnostyka guzów; opieka po leczeniu; ryzyko dziedziczne; guzki piersi | Onkolog ocenia niepokojące zmiany i prowadzi po leczeniu. Skierowanie nie jest potrzebne. | Zabierz wyniki histopatologii, wypisy i płyty z badaniami.
Neurochirurgia | neurochirurga | 1068 - - | 300 | 0 | | dyskopatia; rwa kulszowa; zwężenie kanału kręgowego; guzy nerwów | Neurochirurg ocenia, czy przy bólu kręgosłupa lub ucisku na nerwy potrzebna jest operacja. | Zabierz płytę z rezonansem nie starszym niż pół roku.
Choroby zakaźne | lekarza chorób zakaźnych | 1070 - - | 260 | 0 | nfz referral | borelioza; wirusowe zapalenie wątroby; mononukleoza; gorączka po podróży | Lekarz chorób zakaźnych leczy między innymi boreliozę i zapalenia wątroby. | Jeśli ugryzł Cię kleszcz, zapisz datę i zrób zdjęcie skóry.
Proktologia | proktologa | 1072 - - | 250 | 0 | | hemoroidy; szczelina odbytu; przetoki; krwawienia | Proktolog dyskretnie pomaga przy bólu i krwawieniu z odbytu. | Rano zrób wlewkę doodbytniczą, kupisz ją w aptece bez recepty.
Geriatria | geriatry | 1074 - - | 240 | 0 | nfz referral | zaburzenia pamięci; upadki; wielochorobowość; niedożywienie | Geriatra patrzy na zdrowie osoby starszej w całości i porządkuje jej leki. | Zabierz wszystkie opakowania leków. Dobrze, by przyszedł też ktoś bliski.
Medycyna sportowa | lekarza medycyny sportowej | 1076 - - | 190 | 0 | selfPaid | orzeczenia dla sportowców; przeciążenia; powrót do treningu | Badanie i orzeczenie o zdolności do uprawiania sportu. | Zabierz wyniki morfologii, badania ogólnego moczu i EKG z ostatniego miesiąca.
Logopedia | logopedy | 1086 - 6895 | 150 | 0 | selfPaid | opóźniony rozwój mowy; seplenienie; jąkanie; mowa po udarze | Logopeda sprawdza wymowę i rozwój mowy, uczy ćwiczeń do domu. |
Kardiologia dziecięca | kardiologa dziecięcego | 1090 - - | 280 | 0 | | szmery serca; wady wrodzone; omdlenia; zaburzenia rytmu u dzieci | Kardiolog dziecięcy wyjaśnia szmery, omdlenia i bóle w klatce piersiowej u dzieci. | Zabierz książeczkę zdrowia i wcześniejsze wyniki EKG dziecka.
Neurologia dziecięca | neurologa dziecięcego | 1092 - - | 280 | 0 | nfz referral | opóźnienie rozwoju; napięcie mięśniowe; padaczka u dzieci; bóle głowy u dzieci | Neurolog dziecięcy ocenia rozwój, napięcie mięśniowe i bóle głowy u dzieci. | Zabierz książeczkę zdrowia. Przy napadach pomoże krótki film z telefonu.
Chirurgia dziecięca | chirurga dziecięcego | 1094 - - | 250 | 0 | | przepukliny u dzieci; stulejka; wnętrostwo; wrastające paznokcie | Chirurg dziecięcy ocenia, czy dziecko potrzebuje zabiegu i kiedy. | Zabierz książeczkę zdrowia dziecka.
Endokrynologia dziecięca | endokrynologa dziecięcego | 1096 - - | 280 | 0 | nfz referral | niski wzrost; przedwczesne dojrzewanie; choroby tarczycy u dzieci; otyłość u dzieci | Endokrynolog dziecięcy zajmuje się wzrostem, dojrzewaniem i tarczycą u dzieci. | Zabierz książeczkę zdrowia z siatkami centylowymi.
Psychologia dziecięca | psychologa dziecięcego | 1098 - 6898 | 210 | 0 | selfPaid | trudności w szkole; lęk u dzieci; diagnoza ADHD; relacje w rodzinie | Psycholog dziecięcy pomaga dzieciom i rodzicom. Na pierwsze spotkanie przyjdź bez dziecka. |
Medycyna podróży | lekarza medycyny podróży | 1100 - 6899 | 200 | 0 | selfPaid | szczepienia przed podróżą; profilaktyka malarii; apteczka podróżna | Plan szczepień i leków dobrany do kraju, do którego jedziesz. | Umów się najpóźniej 6 tygodni przed wyjazdem. Zabierz książeczkę szczepień i plan podróży.
Seksuologia | seksuologa | 1102 - 6900 | 260 | 0 | selfPaid | zaburzenia erekcji; ból przy współżyciu; spadek libido; terapia par | Seksuolog rozmawia bez oceniania i pomaga jednej osobie albo parze. |
Leczenie bólu | lekarza leczenia bólu | 1108 - - | 270 | 0 | nfz referral | przewlekły ból pleców; neuralgie; ból po półpaścu; ból nowotworowy | Pomoc dla osób, które żyją z bólem dłużej niż trzy miesiące. | Zapisuj przez tydzień, kiedy boli i jak mocno, w skali od 0 do 10.
Medycyna estetyczna | lekarza medycyny estetycznej | 1110 - - | 150 | 0 | selfPaid | zmarszczki; blizny; przebarwienia; nadpotliwość | Rozmowa o tym, co można poprawić, z planem i kosztorysem. |
Podologia | podologa | 1112 - - | 140 | 0 | selfPaid | wrastające paznokcie; odciski; brodawki; stopa cukrzycowa | Podolog zajmuje się stopami: paznokciami, odciskami i modzelami. | Zmyj lakier z paznokci.
Radiologia | | - - - | 0 | 2 | | USG jamy brzusznej; USG tarczycy; USG piersi; USG Dopplera; USG stawów | |
Diagnostyka obrazowa | | - - - | 0 | 2 | | zdjęcia RTG; mammografia; densytometria | |
Endoskopia | | - - - | 0 | 0 | | gastroskopia; kolonoskopia; usuwanie polipów | |
`;

/**
 * The place in the result tells the kind of consultation, so a dash becomes undefined instead of
 * being dropped: "509 - 1028" gives [509, undefined, 1028], and the video id stays third. Without
 * the dash 1028 would move into the place of the phone consultation. The split is on a single
 * space, so a doubled one would add an empty piece, which Number turns into 0, and shift the ids
 * after it. For the same reason a row with no such cell gives [0], not an empty list. A row of
 * three dashes, as Radiologia has, gives three undefined entries: nobody books a consultation
 * there.
 */
const toIds = (cell = "") => cell.split(" ").map((id) => (id === "-" ? undefined : Number(id)));

/**
 * The defaults stand in for cells that a short row lacks; a cell that is there but blank is
 * already an empty string, as the last one of Logopedia. Price and spread have no default, so a
 * row cut before them would get NaN without an error. Treats are parted by a semicolon and one
 * space: "lęk; żałoba" gives two entries, but "lęk;żałoba" would stay one, and a blank cell would
 * give a list with one empty string. The row of Kardiologia ends up with ids [901, 5870, 6891],
 * price 260, spread 2, terms "nfz referral" and six entries in treats.
 */
export const specialities = readTable(TABLE).map(
  ([name = "", whom = "", ids, price, spread, terms = "", treats = "", description = "", info = ""]) => ({
    name,
    whom,
    ids: toIds(ids),
    price: Number(price),
    spread: Number(spread),
    terms,
    treats: treats.split("; "),
    description,
    info,
  }),
);
