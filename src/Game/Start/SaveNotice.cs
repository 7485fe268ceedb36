namespace Game;

/// <summary>Tells the player when his saved game was damaged, or can't be written.</summary>
public sealed class SaveNotice : SingletonMonoDontDestroy<SaveNotice>
{
    protected override void OnFrame(float dt)
    {
        if (Preferences.Trouble == SaveTrouble.None) return;
        // If another message is open, this one waits.
        if (PopupManager.Instance.OpenNotification(TextOf(Preferences.Trouble))) Preferences.TroubleTold();
    }

    static string TextOf(SaveTrouble trouble) => trouble switch
    {
        SaveTrouble.Unsaved => Localize.Text("notification_unsaved"),
        SaveTrouble.Restored => Localize.Text("notification_save_restored"),
        _ => Localize.Text("notification_save_lost"),
    };
}
