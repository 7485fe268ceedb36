namespace Game;

/// <summary>Asks whether two jewels are combined. The smith asks in the usual way; only the command `AskToCombine` opens it.</summary>
public sealed class ControlUINotificationCombine : AnimatorPanel
{
    public Label descript = null!;

    /// <summary>The last two are for a video that would make it surer. Nothing shows one yet.</summary>
    Action? actionYes, actionNo, actionVideoFinish, actionVideoFalse;

    public void Init(string des, Action? actionYes, Action? actionVideoFinish, Action? actionVideoFalse, Action? actionNo)
    {
        descript.Text = des;
        (this.actionYes, this.actionVideoFinish, this.actionVideoFalse, this.actionNo) = (actionYes, actionVideoFinish, actionVideoFalse, actionNo);
        Navigator.OpenPopupAndKeepParent(windowType);
    }

    public void OnClickYes() => Leave(actionYes);
    public void OnClickNo() => Leave(actionNo);

    void Leave(Action? way)
    {
        Close();
        way?.Invoke();
    }
}
