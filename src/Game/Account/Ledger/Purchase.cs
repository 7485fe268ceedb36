namespace Game;

/// <summary>The one way to pay: a killed game has the price and the goods, or neither.</summary>
public static class Purchase
{
    /// <summary>
    /// False when the player lacks something; he is offered what is missing.
    /// `grant` can't fail: make sure of room and rights before.
    /// </summary>
    public static bool Try(Item price, string source, string sourceId, Action grant) => TryAll([price], source, sourceId, grant);

    /// <summary>For what costs several things at once.</summary>
    public static bool TryAll(ReadOnlySpan<Item> prices, string source, string sourceId, Action grant)
    {
        foreach (var price in prices)
            if (!CanPay(price)) return false;
        foreach (var price in prices)
            if (price.value > 0) Take(price, source, sourceId);
        grant();
        return true;
    }

    /// <summary>Stamina has a method of its own, which starts the wait for the next point.</summary>
    static void Take(Item price, string source, string sourceId)
    {
        if (price is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Stamina })
            Hub.SubStatmina(price.value, source, sourceId);
        else Ledger.SubResource(price, source, sourceId);
    }

    /// <summary>Asks first, and tests again when he has answered.</summary>
    public static void Ask(string question, Item price, string source, string sourceId, Action grant) =>
        Ask(question, price, () => Try(price, source, sourceId, grant));

    /// <summary>
    /// The same for a `buy` that takes the price itself. The question names it. Where that is gems, Enter says no: they are hard to come by.
    /// </summary>
    public static void Ask(string question, Item price, Action buy)
    {
        if (!CanPay(price)) return;
        if (price is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul })
            PopupManager.Instance.OpenPriceQuestion(question, Currencies.Amounts(price), buy);
        else if (price is { type: TypeResources.Resources, value: > 0 } && Currencies.Amounts(price) is var cost && !question.Contains(cost, StringComparison.Ordinal))
            PopupManager.Instance.OpenNotification($"{question}\n{cost}", buy);
        else PopupManager.Instance.OpenNotification(question, buy);
    }

    static bool CanPay(Item price)
    {
        if (Ledger.CheckResource(price)) return true;
        Ledger.Offers?.Invoke(price);
        return false;
    }
}
