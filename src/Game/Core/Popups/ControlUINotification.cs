namespace Game;

/// <summary>
/// Which buttons a notice has: one to agree, those of a question, or two with captions of their own.
/// Where something is lost or paid the keys begin on the no, because it can't be undone.
/// </summary>
public enum TypeNotificationWindow { Normal, YesNo, Action, Loss, Price, Money, Coins }

/// <summary>A message to the player, or a question.</summary>
public sealed class ControlUINotification : BasePopup
{
    public Label txtLabel = null!, txtDes = null!, txtLabelAction1 = null!, txtLabelAction2 = null!;

    /// <summary>The price in gems, money or coins, beside the yes.</summary>
    public Label txtPrice = null!, txtMoney = null!, txtCoins = null!;

    /// <summary>The groups of buttons.</summary>
    public SceneObject btnNormal = null!, btnYesNo = null!, btnYesNoCancel = null!, btnAction = null!, btnLoss = null!, btnPrice = null!, btnMoney = null!, btnCoins = null!;

    /// <summary>Stands above the text when something was bought.</summary>
    public NoticePrize bought = null!;

    public bool closeImidiate;
    public TypeNotificationWindow typeNotice;
    public Action? ClickYes, ClickNo, Action1, Action2;

    public void Init(bool isYesNo)
    {
        btnNormal.On = typeNotice == TypeNotificationWindow.Normal;
        btnYesNo.On = typeNotice == TypeNotificationWindow.YesNo && isYesNo;
        btnYesNoCancel.On = typeNotice == TypeNotificationWindow.YesNo && !isYesNo;
        btnAction.On = typeNotice == TypeNotificationWindow.Action;
        btnLoss.On = typeNotice == TypeNotificationWindow.Loss;
        btnPrice.On = typeNotice == TypeNotificationWindow.Price;
        btnMoney.On = typeNotice == TypeNotificationWindow.Money;
        btnCoins.On = typeNotice == TypeNotificationWindow.Coins;
        bought.Hide();
    }

    /// <summary>The notice tells of something that was bought: it is shown, and gives the title.</summary>
    public void Celebrate(Item item) => txtLabel.Text = bought.Show(item);

    public override void Open(Action? callbackClose = null)
    {
        ClearActions();
        base.Open(callbackClose);
    }

    public override void Close(bool isImidiate = false)
    {
        ClearActions();
        closeImidiate = false;
        base.Close(isImidiate);
        Popups.NotificationClosed.Send();
    }

    public void ClickBtnYes() => Answer(ClickYes);
    public void ClickBtnNo() => Answer(ClickNo);
    public void ClickAction1() => Answer(Action1);
    public void ClickAction2() => Answer(Action2);

    /// <summary>The answer runs when the window is closed: it may open the next one.</summary>
    void Answer(Action? action)
    {
        Close(closeImidiate);
        action?.Invoke();
    }

    void ClearActions() => ClickYes = ClickNo = Action1 = Action2 = null;
}
