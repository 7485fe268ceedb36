namespace Game;

/// <summary>Shows before the sun what was bought. The notice makes room for it.</summary>
public sealed class BoughtNotice : NoticePrize
{
    public PrizeSun sun = null!;
    public ItemGiftCode icon = null!;

    /// <summary>The parts of the notice that stand elsewhere below a sun.</summary>
    public SecondPlace[] parts = [];

    /// <summary>The large one below the panel takes the place of the usual one.</summary>
    public SceneObject usualButton = null!;
    public Button button = null!;

    public override string Show(Item item)
    {
        Turn(true);
        // A question keeps its own buttons.
        button.Object.On = usualButton.On;
        if (usualButton.On) Focus.GoTo(button);
        usualButton.On = false;
        icon.SetItem(item, isXValue: false, 0);
        sun.Show(item);
        return UtilityGame.GetLocalizeFromType(item);
    }

    public override void Hide() => Turn(false);

    void Turn(bool on)
    {
        Object.On = on;
        foreach (var part in parts) part.Take(on);
    }
}

/// <summary>A part of a window that now and then stands in another place, in another size.</summary>
public sealed class SecondPlace : Component
{
    public float y, width, height;
    bool isTaken;

    public void Take(bool on)
    {
        if (on == isTaken) return;
        isTaken = on;
        (Object.Place, y) = (Object.Place with { Y = y }, Object.Place.Y);
        if (width > 0 && Get<Widget>() is { } box) (box.Width, width, box.Height, height) = (width, box.Width, height, box.Height);
    }
}
