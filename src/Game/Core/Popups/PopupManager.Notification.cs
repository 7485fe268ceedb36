namespace Game;

public sealed partial class PopupManager
{
    /// <summary>The player has answered, or read it.</summary>
    public readonly Notice NotificationClosed = new();

    public bool IsNotificationOpening() => controlNotification.IsOpen;

    /// <summary>A message, or with an action a question. While one is open the next is dropped: then the answer is false.</summary>
    public bool OpenNotification(
        string text, Action? action = null, bool isYesNo = true, Action? actionClose = null, bool isImidiate = false)
    {
        if (isImidiate) controlNotification.txtDes.Text = text;
        if (IsNotificationOpening()) return false;
        controlNotification.txtLabel.Text = action == null ? Localize.Text("notice") : Question;
        controlNotification.txtDes.Text = action == null ? $"{text}\n{TakePostscripts()}".Trim('\n') : text;
        controlNotification.closeImidiate = isImidiate;
        OpenBox(action == null ? TypeNotificationWindow.Normal : TypeNotificationWindow.YesNo, isYesNo, actionClose);
        controlNotification.ClickYes = action;
        return true;
    }

    /// <summary>The title of a question repeats the button that was pressed: "Combine" asks "Combine?".</summary>
    static string Question => Button.JustPressed?.Object.Below<Localize>()?.localizationKey is { } deed and not ("" or "yes" or "no" or "ok")
        ? Localize.Text("asks", Localize.Text(deed))
        : Localize.Text("sure");

    /// <summary>The title changes even when another message is open.</summary>
    public bool OpenNotification(
        string title, string text, Action? action = null, bool isYesNo = true, Action? actionClose = null, bool isImidiate = false)
    {
        var opened = OpenNotification(text, action, isYesNo, actionClose, isImidiate);
        controlNotification.txtLabel.Text = title;
        return opened;
    }

    /// <summary>A question before something is lost for good: Enter says no.</summary>
    public bool OpenLossQuestion(string text, Action lose) => OpenQuestion(TypeNotificationWindow.Loss, text, lose);

    /// <summary>A question before gems are gone: Enter says no.</summary>
    public bool OpenPriceQuestion(string text, string price, Action buy)
    {
        if (!OpenQuestion(TypeNotificationWindow.Price, text, buy)) return false;
        controlNotification.txtPrice.Text = price;
        Focus.Stay();
        return true;
    }

    /// <summary>The same before money is gone.</summary>
    public bool OpenMoneyQuestion(string title, string text, string price, Action buy)
    {
        if (!OpenQuestion(TypeNotificationWindow.Money, text, buy)) return false;
        (controlNotification.txtLabel.Text, controlNotification.txtMoney.Text) = (title, price);
        return true;
    }

    /// <summary>Coins come again: Enter says yes. Where they are rarer than gold, quick presses don't pay at once.</summary>
    public bool OpenCoinQuestion(string text, string price, Action buy, bool isGold)
    {
        if (!OpenQuestion(TypeNotificationWindow.Coins, text, buy)) return false;
        controlNotification.txtCoins.Text = price;
        var yes = controlNotification.txtCoins.Object.Above<Button>()!;
        if (isGold) Focus.GoTo(yes);
        else Focus.GoOnTo(yes);
        return true;
    }

    bool OpenQuestion(TypeNotificationWindow kind, string text, Action yes)
    {
        if (!OpenNotification(text, yes)) return false;
        controlNotification.typeNotice = kind;
        controlNotification.Init(isYesNo: true);
        return true;
    }

    /// <summary>When the game can't be saved, the question says that progress would be lost.</summary>
    public bool AskToQuit() =>
        OpenLossQuestion(Preferences.Unsaved ? Localize.Text("noti_quit_unsaved") : UtilityGame.NotiQuitGame, UtilityGame.QuitGame);

    /// <summary>A choice between two actions. Without captions they are a no and a yes.</summary>
    public bool OpenNotification2(string title, string text, string labelAction1, Action? action1, string labelAction2, Action? action2)
    {
        var opened = !IsNotificationOpening();
        if (opened)
        {
            OpenBox(TypeNotificationWindow.Action);
            controlNotification.Action1 = action1;
            controlNotification.Action2 = action2;
            controlNotification.closeImidiate = true;
            controlNotification.txtLabelAction1.Text = labelAction1 == "" ? Localize.Text("no") : labelAction1;
            controlNotification.txtLabelAction2.Text = labelAction2 == "" ? Localize.Text("yes") : labelAction2;
        }
        controlNotification.txtLabel.Text = title;
        controlNotification.txtDes.Text = text;
        return opened;
    }

    public void CloseNotificationPopUp(bool isImidiate) => controlNotification.Close(isImidiate);

    void OpenBox(TypeNotificationWindow typeNotice, bool isYesNo = true, Action? actionClose = null)
    {
        controlNotification.typeNotice = typeNotice;
        controlNotification.Init(isYesNo);
        controlNotification.Open(actionClose);
    }
}
