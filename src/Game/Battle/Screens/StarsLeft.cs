namespace Game;

/// <summary>Beside the clock: the stars that the hero can still win. Each falls when it is lost.</summary>
public sealed class StarsLeft : Component
{
    public SceneObject[] lit = [], falling = [];

    /// <summary>How long the next one still shines, below that star.</summary>
    public Label nextFor = null!;

    int told;

    public void Show(int stars, int seconds)
    {
        Object.On = true;
        if (told != seconds) Tell(stars, seconds);
        for (var i = 0; i < lit.Length; i++)
        {
            lit[i].On = i < stars;
            falling[i].On = i >= stars;
        }
    }

    void Tell(int stars, int seconds)
    {
        told = seconds;
        nextFor.Text = seconds > 0 ? TimeText.Short(seconds) : "";
        nextFor.Object.Place = nextFor.Object.Place with { X = lit[stars - 1].Parent!.Place.X };
    }
}
