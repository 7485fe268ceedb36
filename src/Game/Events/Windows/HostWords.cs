namespace Game;

/// <summary>What a host says: hello, and then something about what the player looks at.</summary>
public sealed class HostWords : Component
{
    /// <summary>In the bestiary: it looks out of the lamp by which he is chosen.</summary>
    public string head = "";

    /// <summary>The key of his hello. Those of his other lines begin like it; whoever has none says hello again.</summary>
    public string says = "";
    public Label label = null!;

    protected override void OnCreated() => Greet();

    public void Greet() => label.Text = Localize.Text(says);

    public void Offer(string thing) => Say("ready", thing);
    public void Promise(string thing) => Say("later", thing);
    public void Remember(string thing) => Say("taken", thing);

    /// <summary>Nothing is left.</summary>
    public void Part() => Say("bye", "");

    void Say(string line, string thing)
    {
        if (Localize.Text($"{says}_{line}") is { Length: > 0 } words) label.Text = UtilityGame.Format(words, thing);
        else Greet();
    }
}
