namespace Game;

/// <summary>Where the machine has no way of its own to ask for a folder, the player types its name.</summary>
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
