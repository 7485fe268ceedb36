namespace Game;

/// <summary>A dot where the way to the smith begins, while something can be made there.</summary>
public sealed class CraftNotice : Component
{
    public SceneObject dot = null!;

    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    public static bool IsDue => Ledger.GetItems(TypeResources.Recipes).Exists(RecipeData.CanMake);

    protected override void OnCreated()
    {
        Ledger.Earned.Add(this, _ => Show());
        Ledger.Spent.Add(this, _ => Show());
    }

    protected override void OnShown() => Show();

    void Show()
    {
        if (Shown) dot.On = IsDue;
    }
}
