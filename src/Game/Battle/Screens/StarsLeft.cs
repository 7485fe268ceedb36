namespace Game;

/// <summary>Beside the clock: the stars that the hero can still win. Each falls when it is lost.</summary>
public sealed class StarsLeft : Component
{
    public SceneObject[] lit = [], falling = [];

    public void Show(int stars)
    {
        Object.On = true;
        for (var i = 0; i < lit.Length; i++)
        {
            lit[i].On = i < stars;
            falling[i].On = i >= stars;
        }
    }
}
