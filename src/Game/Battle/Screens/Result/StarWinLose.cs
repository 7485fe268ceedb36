namespace Game;

/// <summary>The stars of a won stage. They come one by one when the screen opens; missed ones leave their socket.</summary>
public class StarWinLose : Component
{
    const float Between = 0.25f;

    public List<SceneObject> sprStars = [];

    /// <summary>The buttons come after the last star: who still jumps for joy shall see it.</summary>
    public SceneObject buttons = null!;

    int number;
    Routine? lighting;

    public void UpdateUI(int number)
    {
        this.number = number;
        Light(number);
        if (Shown) Restart(ref lighting, OneByOne());
    }

    /// <summary>Whoever has pressed for the result sees all at once, and can go on. A defeat has no stars to wait for.</summary>
    protected override void OnShown()
    {
        if (number > 0 && (!ManagerModeBase.Instance.IsHurried || Object.Above<Focus>() is { Rests: true })) Restart(ref lighting, OneByOne());
    }

    protected override void OnHidden()
    {
        Light(number);
        buttons.On = true;
    }

    void Light(int count)
    {
        for (var i = 0; i < sprStars.Count; i++) sprStars[i].On = i < count;
    }

    IEnumerator<Wait> OneByOne()
    {
        buttons.On = false;
        for (var lit = 0; lit <= number; lit++)
        {
            Light(lit);
            yield return Wait.RealSeconds(Between);
        }
        buttons.On = true;
        // Till now the keys found only the loot.
        if (buttons.AllBelow<TapArea>().Find(static way => way.Control == Controls.Confirm)?.Get<Button>() is { } onward) Focus.GoTo(onward);
    }
}
