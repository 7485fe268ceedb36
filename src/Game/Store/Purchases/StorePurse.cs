namespace Game;

/// <summary>Tells what is left to spend. Only some stores know it.</summary>
public sealed class StorePurse : Component
{
    public Label money = null!;

    /// <summary>Hidden where the store doesn't know.</summary>
    public SceneObject plate = null!;

    protected override void OnCreated() => this.When(EventID.SpendMoney, Show);

    protected override void OnShown() => Show();

    void Show()
    {
        var left = IAPManager.Instance.Store?.Purse;
        plate.On = left != null;
        money.Text = left ?? "";
    }
}
