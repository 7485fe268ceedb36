namespace Game;

/// Tells the player something useful while he waits.
public sealed class LoadingTip : Component
{
    const int tipCount = 10;

    public Label text = null!;

    protected override void OnShown() => text.Text = Localize.GetLocalizedString("tip_" + Dice.Between(0, tipCount));
}
