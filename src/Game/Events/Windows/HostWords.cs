namespace Game;

/// <summary>What a host says: hello, and then something about what the player looks at.</summary>
public sealed class HostWords : Component
{
    /// <summary>The key of his hello. Those of his other lines begin like it.</summary>
    public string says = "";
    public Label label = null!;

    public void Greet() => label.Text = Localize.GetLocalizedString(says);

    public void Offer(string thing) => Say("ready", thing);
    public void Promise(string thing) => Say("later", thing);
    public void Remember(string thing) => Say("taken", thing);

    /// <summary>Nothing is left.</summary>
    public void Part() => Say("bye", "");

    void Say(string line, string thing) => label.Text = UtilityGame.Format(Localize.GetLocalizedString($"{says}_{line}"), thing);
}
