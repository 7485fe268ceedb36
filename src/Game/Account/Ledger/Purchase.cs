namespace Game;

/// <summary>The one way to pay: a killed game has the price and the goods, or neither.</summary>
public static class Purchase
{
    /// <summary>
    /// False when the player lacks something; he is offered what is missing. The price is taken once the goods are there: a `grant`
    /// that says no, or fails, costs nothing.
    /// </summary>
    public static bool Try(Item price, string source, string sourceId, Func<bool> grant) => TryAll([price], source, sourceId, grant);

    /// <summary>For a `grant` that can't say no.</summary>
    public static bool Try(Item price, string source, string sourceId, Action grant) => Try(price, source, sourceId, Sure(grant));

    /// <summary>Sells `goods`, and notes with `mark` that they were sold.</summary>
    public static bool Try(Item price, ItemGroup goods, string source, string sourceId, Action? mark = null) => Try(price, source, sourceId, () =>
    {
        if (!Ledger.ReceiveItem(goods, source, sourceId, isBuy: false)) return false;
        mark?.Invoke();
        return true;
    });

    /// <summary>For what costs several things at once.</summary>
    public static bool TryAll(ReadOnlySpan<Item> prices, string source, string sourceId, Func<bool> grant)
    {
        foreach (var price in prices)
            if (!CanPay(price)) return false;
        List<Item> goods = [], paid = [];
        using (Ledger.Earned.Add(null, given => goods.Add(new(given.Type, given.Id, (int)given.Amount))))
            if (!grant()) return false;
        foreach (var price in prices)
        {
            if (price.value <= 0) continue;
            Take(price, source, sourceId);
            paid.Add(price);
        }
        if (paid.Count > 0) Receipt.Write(Receipt.Words(paid), $"{source} {sourceId}", goods);
        return true;
    }

    public static bool TryAll(ReadOnlySpan<Item> prices, string source, string sourceId, Action grant) =>
        TryAll(prices, source, sourceId, Sure(grant));

    static Func<bool> Sure(Action grant) => () =>
    {
        grant();
        return true;
    };

    /// <summary>Stamina has a method of its own, which starts the wait for the next point.</summary>
    static void Take(Item price, string source, string sourceId)
    {
        if (price is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Stamina })
            Hub.SubStatmina(price.value, source, sourceId);
        else Ledger.SubResource(price, source, sourceId);
    }

    /// <summary>Asks first, and tests again when he has answered.</summary>
    public static void Ask(string question, Item price, string source, string sourceId, Func<bool> grant) =>
        Ask(question, price, () => Try(price, source, sourceId, grant));

    public static void Ask(string question, Item price, string source, string sourceId, Action grant) =>
        Ask(question, price, source, sourceId, Sure(grant));

    /// <summary>
    /// The same for a `buy` that takes the price itself. The question names it. Where that is gems, Enter says no: they are hard to come by.
    /// </summary>
    public static void Ask(string question, Item price, Action buy)
    {
        if (!CanPay(price)) return;
        if (price is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul })
            PopupManager.Instance.OpenPriceQuestion(question, Currencies.Amounts(price), buy);
        else if (price is { type: TypeResources.Resources, value: > 0 } && Currencies.Amounts(price) is var cost && !question.Contains(cost, StringComparison.Ordinal))
            PopupManager.Instance.OpenCoinQuestion(question, cost, buy, isGold: price.id == (int)TypeResourcesValue.Gold);
        else PopupManager.Instance.OpenNotification(question, buy);
    }

    static bool CanPay(Item price)
    {
        if (Ledger.CheckResource(price)) return true;
        Ledger.Offers?.Invoke(price);
        return false;
    }
}
