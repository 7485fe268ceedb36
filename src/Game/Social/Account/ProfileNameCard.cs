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
        this.answer = answer;
        Open();
        name.Value = HeroName;
        name.Suggest();
    }

    public static string HeroName => GameManager.Instance.currentDataPlayer?.Name ?? "";

    public void Take() => End(name.Value.Trim() is { Length: > 0 } typed ? typed : HeroName);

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
