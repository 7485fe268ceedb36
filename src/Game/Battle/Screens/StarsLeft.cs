namespace Game;

/// <summary>Beside the clock: the stars that the hero can still win. Each falls when it is lost.</summary>
public sealed class StarsLeft : Component
{
    public SceneObject[] lit = [], falling = [];

    /// <summary>What the clock will show when the next one falls, below that star.</summary>
    public Label until = null!;

    int told;

    public void Show(int stars, int nextUntil)
    {
        Object.On = true;
        if (told != nextUntil) Tell(stars, nextUntil);
        for (var i = 0; i < lit.Length; i++)
        {
            lit[i].On = i < stars;
            falling[i].On = i >= stars;
        }
    }

    void Tell(int stars, int nextUntil)
    {
        told = nextUntil;
        until.Text = nextUntil > 0 ? TimeText.Short(nextUntil) : "";
        until.Object.Place = until.Object.Place with { X = lit[stars - 1].Parent!.Place.X };
    }
}
