namespace Game;

/// <summary>A free place in a bag, or one that is still locked.</summary>
public sealed class ItemSlotInventoryUI : Component
{
    public SceneObject lockIcon = null!;

    /// <summary>The hero level that opens it.</summary>
    public Label txtUnlock = null!;

    public void Unlock() => Show(false, "");
    public void Lock() => Show(true, "");
    public void Lock(int levelUnlock) => Show(true, Localize.Text("unlock_at_level", levelUnlock));

    void Show(bool locked, string text)
    {
        lockIcon.On = locked && text == "";
        txtUnlock.Text = text;
    }
}
