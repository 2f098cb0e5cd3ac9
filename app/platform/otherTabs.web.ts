type OtherTabs = typeof import("./otherTabs");

const channel = new BroadcastChannel("zel.signOut");

export const tellOtherTabsOfSignOut: OtherTabs["tellOtherTabsOfSignOut"] = () => channel.postMessage(null);

export const onSignOutInOtherTab: OtherTabs["onSignOutInOtherTab"] = (listener) => {
  channel.onmessage = listener;
};
