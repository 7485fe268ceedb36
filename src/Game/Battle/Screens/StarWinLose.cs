namespace Game;

/// <summary>The stars of a won stage.</summary>
public class StarWinLose : Component
{
    public List<SceneObject> sprStars = [];

    public void UpdateUI(int number)
    {
        for (var i = 0; i < sprStars.Count; i++) sprStars[i].On = i < number;
    }
}
