namespace Game;

/// <summary>Lets the player type a folder, on machines that have no window for choosing one.</summary>
public sealed class TravelFolderCard : BasePopup
{
    public TextBox folder = null!;

    Action<string>? answer;

    public void Ask(Action<string> answer)
    {
        this.answer = answer;
        Open();
        folder.Value = TravelFolder.Now;
        folder.SelectAll();
    }

    public void Take()
    {
        Close();
        if (folder.Value.Trim() is { Length: > 0 } typed) answer?.Invoke(typed);
    }
}
