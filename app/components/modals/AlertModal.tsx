import { observer } from "mobx-react-lite";
import { useId } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { Icon } from "app/components/media/Icon";
import { AlertButtons } from "app/components/modals/AlertButtons";
import { MissingConnection } from "app/components/modals/MissingConnection";
import { ModalCard } from "app/components/modals/ModalCard";
import { ModalCloseButton } from "app/components/modals/ModalCloseButton";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import { InfolineNumber } from "app/components/texts/InfolineNumber";
import { Text } from "app/components/texts/Text";
import { useFormattedDescription } from "app/components/texts/useFormattedDescription";
import type { AlertModalConfig } from "app/core/AlertModalConfig";
import { CALL_CENTER_PHONE_NUMBER } from "app/core/constants";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** The app's one alert. The modal store says what it shows and when. */
export const AlertModal = observer(function AlertModal() {
  const { alertModal, isVisibleModal, setVisibleModal } = useStores().stores.modalStore;
  const bodyId = useId();
  if (!alertModal) return null;

  const hide = () => setVisibleModal(false);
  const closeFromOutside = () => {
    if (alertModal.backdropCloseDisabled) return;
    alertModal.onBackdropPress?.();
    hide();
  };
  const [button, ...otherButtons] = alertModal.buttons ?? [];
  return (
    <ModalCard
      visible={isVisibleModal}
      label={nameOf(alertModal)}
      describedBy={bodyId}
      onEnter={otherButtons.length === 0 ? button?.onPress : undefined}
      onRequestClose={closeFromOutside}
    >
      {!alertModal.noCloseButton && <ModalCloseButton onPress={hide} />}
      <AlertContent config={alertModal} bodyId={bodyId} />
      {alertModal.buttons && <AlertButtons {...alertModal} buttons={alertModal.buttons} />}
    </ModalCard>
  );
});

const nameOf = ({ title, titleWithNumber }: AlertModalConfig) =>
  titleWithNumber ? `${title} ${CALL_CENTER_PHONE_NUMBER}` : title;

const AlertContent = ({ config, bodyId }: { config: AlertModalConfig; bodyId: string }) => {
  const { onlyTitle, icon, isFailure, size } = config;
  return (
    <MoreBelow>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {!onlyTitle && <Title {...config} />}
        {icon && <Icon icon={icon} size={size} containerStyle={styles.icon} />}
        {onlyTitle ? <Title {...config} /> : <Body {...config} id={bodyId} />}
        {isFailure && <MissingConnection />}
      </ScrollView>
    </MoreBelow>
  );
};

const Title = ({ title, titleWithNumber, description }: AlertModalConfig) =>
  titleWithNumber ? (
    <Heading level={1} preset="section" style={[styles.centred, styles.titleWithNumber]}>
      {title}
      {!isWeb && "\n"}
      <InfolineNumber preset="linkSectionColored" />
    </Heading>
  ) : (
    <Heading
      level={1}
      preset="section"
      text={title}
      style={[styles.centred, styles.title, Boolean(description) && styles.titleAboveText]}
    />
  );

const Body = ({ id, ...config }: AlertModalConfig & { id: string }) => {
  const { headerDescription, descriptionList = [], formattedTextVariant } = config;
  const { renderFormattedDescription } = useFormattedDescription({
    description: config.description,
    htmlFormatting: config.descriptionHtmlFormatting,
    webviewStyle: config.webviewStyle,
  });
  return (
    <View id={id} style={styles.body}>
      {Boolean(headerDescription) && <Text preset="longDescription" text={headerDescription} style={styles.centred} />}
      {descriptionList.map((text, index) => (
        <FormattedTextItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a text may stand in a list twice
          key={index}
          preset="longDescription"
          variant={formattedTextVariant}
          text={text}
          index={index}
        />
      ))}
      {renderFormattedDescription()}
    </View>
  );
};

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { paddingTop: spacing.xl, paddingBottom: spacing.xs },
  centred: { textAlign: "center" },
  title: { paddingHorizontal: spacing.xs },
  titleAboveText: { paddingBottom: spacing.xs },
  titleWithNumber: { paddingHorizontal: spacing.s },
  icon: { alignSelf: "center", marginBottom: spacing.s },
  body: { paddingHorizontal: spacing.xs },
});
