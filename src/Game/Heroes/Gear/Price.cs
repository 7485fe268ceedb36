namespace Game;

/// <summary>An amount that turns red while the player has less.</summary>
public sealed class Price : Component
{
    public TypeResourcesValue currency;
    public long amount;

    /// <summary>Stands beside it: a gem, unless something else is asked for.</summary>
    public Picture? picture;

    /// <summary>The currencies whose changes it hears.</summary>
    readonly HashSet<TypeResourcesValue> heard = [];

    public void Show(TypeResourcesValue currency, long amount)
    {
        if (heard.Add(currency)) this.When(ResourcesUtil.ChangeOf(currency), Check);
        this.currency = currency;
        this.amount = amount;
        Get<Label>()!.Text = UtilityGame.ConvertKMT(amount);
        picture?.Sprite = Currencies.Sprite((int)currency);
        Check();
    }

    public void Show(Item price) => Show((TypeResourcesValue)price.id, price.value);

    /// <summary>Where no picture of the currency stands beside it.</summary>
    public void ShowWithPicture(int currency, long amount)
    {
        Show((TypeResourcesValue)currency, amount);
        Get<Label>()!.Text = Currencies.Amount(currency, amount);
    }

    void Check() => Get<Label>()!.Colour = ColourOf(currency, amount);

    public static Colour ColourOf(TypeResourcesValue currency, long amount) =>
        Ledger.Has(currency, amount) ? Colour.White : Tints.Lacking;
}
