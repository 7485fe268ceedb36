namespace Game;

/// <summary>A dot where the way to the smith begins, while something can be made there.</summary>
public sealed class CraftNotice : Component
{
    public SceneObject dot = null!;

    /// <summary>So many recipes want to be made now.</summary>
    public static int Waiting => Ledger.GetItems(TypeResources.Recipes).Count(RecipeData.IsWanted);

    protected override void OnCreated()
    {
        Ledger.Earned.Add(this, _ => Show());
        Ledger.Spent.Add(this, _ => Show());
        this.When(EventID.ChangeAccessoryEquipped, Show);
    }

    protected override void OnShown() => Show();

    void Show()
    {
        if (Shown) dot.On = Waiting > 0;
    }
}
