namespace Game;

/// <summary>Asks the player once what his profile shall be called.</summary>
public sealed class ProfileNameCard : BasePopup
{
    public const int LongestName = 15;

    public TextBox name = null!;

    Action<string>? answer;

    /// <param name="answer">"" when he leaves it.</param>
    public void Ask(Action<string> answer)
    {
        // He has been asked there already.
        if (Menu.controlSocial is { IsOpened: true } profile)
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
