package app

import android.app.Activity
import android.content.ComponentName
import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactApplication

private const val TO_FRONT = Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_CLEAR_TOP

/**
 * Has no look. A tapped notice or a link starts it, and it hands that on.
 *
 * Where the system has ended the app meanwhile, it would make the old window anew from what had once
 * opened it, and forget what is new. So that window goes, and a new one starts with that.
 */
class NoticeActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val main = ComponentName(this, MainActivity::class.java)
    val next =
      if (isAppOpen()) Intent.makeMainActivity(main).addFlags(TO_FRONT)
      else Intent.makeRestartActivityTask(main)
    intent.extras?.let { next.putExtras(it) }
    if (intent.action == Intent.ACTION_VIEW) next.setAction(Intent.ACTION_VIEW).setData(intent.data)
    startActivity(next)
    finish()
  }

  /** A message alone starts the scripts, too, but no window. */
  private fun isAppOpen() =
    (application as ReactApplication).reactHost?.currentReactContext?.hasCurrentActivity() == true
}
