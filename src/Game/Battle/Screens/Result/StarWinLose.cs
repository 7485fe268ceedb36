namespace Game;

/// <summary>The stars of a won stage. They come one by one when the screen opens; missed ones leave their socket.</summary>
public class StarWinLose : Component
{
    const float Between = 0.25f;

    public List<SceneObject> sprStars = [];

    int number;
    Routine? lighting;

    public void UpdateUI(int number)
    {
        this.number = number;
        Light(number);
        if (Shown) Restart(ref lighting, OneByOne());
    }

    protected override void OnShown() => Restart(ref lighting, OneByOne());
    protected override void OnHidden() => Light(number);

    void Light(int count)
    {
        for (var i = 0; i < sprStars.Count; i++) sprStars[i].On = i < count;
    }

    IEnumerator<Wait> OneByOne()
    {
        for (var lit = 0; lit < number; lit++)
        {
            Light(lit);
            yield return Wait.RealSeconds(Between);
        }
        Light(number);
    }
}
