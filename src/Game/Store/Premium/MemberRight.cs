namespace Game;

/// <summary>One right of members: its picture, how much, and a word. A press explains it.</summary>
public sealed class MemberRight : Component
{
    const int Size = 46;

    public UiItemPremiumUser card = null!;
    public Picture icon = null!;
    public Label amount = null!, name = null!;

    public string Says { get; private set; } = "";

    public void Show(string sprite, string much, string word, string says)
    {
        icon.Sprite = sprite;
        icon.SetNativeSizeSprite(Size, Size);
        (amount.Text, name.Text, Says) = (much, word, says);
    }

    public void OnClick() => card.Tell(this);
}
