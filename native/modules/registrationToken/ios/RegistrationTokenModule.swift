import ExpoModulesCore
import FirebaseCore
import FirebaseMessaging

/// The backend reaches phones through Firebase, which an iPhone knows only by Apple's token.
public class RegistrationTokenModule: Module {
  public func definition() -> ModuleDefinition {
    Name("RegistrationToken")

    AsyncFunction("exchangeDeviceToken") { (deviceToken: String, promise: Promise) in
      if FirebaseApp.app() == nil {
        // Without the operator's file, configuring would end the app.
        guard FirebaseOptions.defaultOptions() != nil else {
          promise.reject("ERR_NO_PUSH_SERVICE", "The app was built without GoogleService-Info.plist")
          return
        }
        FirebaseApp.configure()
      }
      Messaging.messaging().apnsToken = bytes(ofHex: deviceToken)
      Messaging.messaging().token { token, error in
        if let token {
          promise.resolve(token)
        } else {
          promise.reject("ERR_NO_REGISTRATION_TOKEN", error?.localizedDescription ?? "Firebase gave no token")
        }
      }
    }
    .runOnQueue(.main)
  }
}

private func bytes(ofHex text: String) -> Data {
  let digits = text.compactMap(\.hexDigitValue)
  return Data(stride(from: 1, to: digits.count, by: 2).map { UInt8(digits[$0 - 1] * 16 + digits[$0]) })
}
