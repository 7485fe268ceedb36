namespace Game;

/// <summary>Asks the player once for the name of his profile.</summary>
public sealed class ProfileNameCard : BasePopup
{
    public const int LongestName = 15;

    public TextBox name = null!;

    Action<string>? answer;

    /// <param name="answer">Gets the name; "" when the player closes the card.</param>
    public void Ask(Action<string> answer)
    {
        // The profile's window has the same question.
        if (Menu.controlUILogin is { IsOpened: true } profile)
        {
            answer(Given(profile.name));
            return;
        }
        this.answer = answer;
        Open();
        name.Value = HeroName;
        name.Suggest();
    }

    public static string HeroName => Hub.currentDataPlayer?.Name ?? "";

    static string Given(TextBox name) => name.Value.Trim() is { Length: > 0 } typed ? typed : HeroName;

    public void Take() => End(Given(name));

    public override void Close(bool isImidiate = false)
    {
        if (IsOpen) End("");
    }

    void End(string name)
    {
        base.Close();
        var ended = answer;
        answer = null;
        ended?.Invoke(name);
    }
}
