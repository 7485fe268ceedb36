namespace Game;

/// <summary>What the host of an event says: a greeting, and then something about what the player looks at.</summary>
public sealed class HostWords : Component
{
    /// <summary>The name of his picture in the bestiary. It looks out of the lamp of his tab.</summary>
    public string head = "";

    /// <summary>The text key of the greeting. The keys of his other lines begin with it; where one is missing he greets again.</summary>
    public string says = "";
    public Label label = null!;

    protected override void OnCreated() => Greet();

    public void Greet() => label.Text = Localize.Text(says);

    public void Offer(string thing) => Say("ready", thing);
    public void Promise(string thing) => Say("later", thing);
    public void Remember(string thing) => Say("taken", thing);

    /// <summary>Says goodbye, as nothing is left to do or to buy.</summary>
    public void Part() => Say("bye", "");

    void Say(string line, string thing)
    {
        if (Localize.Text($"{says}_{line}") is { Length: > 0 } words) label.Text = UtilityGame.Format(words, thing);
        else Greet();
    }
}
