namespace Game;

/// <summary>A field that lies at another place of its land each time.</summary>
public sealed class Somewhere : Component
{
    public List<Backdrop> layers = [];

    protected override void OnCreated() => Dresser.GoOn(layers, Dice.Roll());
}
