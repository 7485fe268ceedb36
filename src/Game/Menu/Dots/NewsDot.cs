namespace Game;

/// <summary>Says that there is something to take. Of all in the menu one calls the player, the others wait quietly.</summary>
public sealed class NewsDot : Component
{
    public Picture picture = null!;

    /// <summary>How it looks while it calls, and while it doesn't.</summary>
    public string calling = "", quiet = "";

    public void Call(bool on) => picture.Sprite = on ? calling : quiet;
}
