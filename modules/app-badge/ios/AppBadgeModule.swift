import ExpoModulesCore
import UIKit

public class AppBadgeModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppBadge")

    Function("set") { (count: Int) in
      DispatchQueue.main.async {
        UIApplication.shared.applicationIconBadgeNumber = count
      }
    }
  }
}
