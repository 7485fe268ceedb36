namespace Game;

/// <summary>
/// News that can wait goes with the next message, so that one deed of the player brings one window. Alone it comes in a quiet
/// moment of the menu.
/// </summary>
public sealed partial class PopupManager
{
    /// <summary>Whether nothing else wants the player's eye.</summary>
    public Func<bool> isQuiet = static () => false;

    /// <summary>Worded when they are told: some come before the language is known.</summary>
    readonly List<Func<string>> postscripts = [];

    public void TellAlong(Func<string> news)
    {
        if (controlNotification is { IsOpen: true, typeNotice: TypeNotificationWindow.Normal })
        {
            controlNotification.txtDes.Text += "\n" + news();
            return;
        }
        postscripts.Add(news);
        Cancel(TellAlone);
        Every(1, 1, TellAlone, real: true);
    }

    /// <summary>The waiting news, one a line. They count as told.</summary>
    public string TakePostscripts()
    {
        var news = string.Join('\n', postscripts.Select(static next => next()));
        postscripts.Clear();
        return news;
    }

    void TellAlone()
    {
        if (postscripts.Count > 0 && !isQuiet()) return;
        Cancel(TellAlone);
        if (postscripts.Count > 0) OpenNotification("");
    }

    /// <summary>What a purchase has brought. While the program starts nobody reads it: then it is told later.</summary>
    public void TellBought(string text, Item bought)
    {
        if (!IsStarting && OpenNotification(text)) controlNotification.Celebrate(bought);
    }

    public static bool IsStarting => Scenes.Current == nameof(NameScene.loadingMenu);
}
