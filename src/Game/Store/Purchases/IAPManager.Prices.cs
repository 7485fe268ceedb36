using System.Globalization;

namespace Game;

/// <summary>Prices as the store names them, in the player's currency.</summary>
public sealed partial class IAPManager
{
    const decimal WithoutCents = 2000;

    /// <summary>0 when the store doesn't know the product.</summary>
    public decimal GetPriceById(string id) => Store?.PriceOf(id)?.Amount ?? 0;

    /// <summary>"" when the store doesn't know the product.</summary>
    public string GetPriceStringById(string id) => Store?.PriceOf(id)?.Text ?? "";

    /// <summary>What a dollar is worth in the player's currency.</summary>
    public float PriceOfDollar => Products.Dollar is { Price: > 0 } dollar ? (float)dollar.Price : Products.Dollar.Dollars;

    public static string InDollars(float dollars) => InStoreMoney(dollars) ?? "$" + InCents((decimal)dollars);
    public static string InDollars(int whole) => InStoreMoney(whole) ?? $"${whole}";

    /// <summary>Nothing where the store doesn't write sums.</summary>
    public static string? InStoreMoney(float dollars) => Instance.Store?.InItsMoney((decimal)dollars);

    static string InCents(decimal amount) => amount.ToString("0.00", CultureInfo.InvariantCulture);

    /// <summary>Writes a price that the store doesn't name, such as that without a sale.</summary>
    public string ChangeNumberInPriceLocal(string idStore, float multiplier, float priceDolar) =>
        Store?.PriceOf(idStore) is { } price ? Times(price.Text, price.Amount, multiplier) : InDollars(priceDolar);

    /// <summary>Multiplies a price, and writes it as the store writes the price itself.</summary>
    public static string Times(string text, decimal price, float multiplier) => InMoneyOf(text, price, price * (decimal)multiplier);

    /// <summary>Writes a sum as the store writes this price.</summary>
    public static string InMoneyOf(string text, decimal price, decimal sum)
    {
        var first = text.AsSpan().IndexOfAnyInRange('0', '9');
        var last = text.AsSpan().LastIndexOfAnyInRange('0', '9');
        if (first < 0) return text;
        var countsCents = decimal.TryParse(text.AsSpan(first..(last + 1)), NumberStyles.None, CultureInfo.InvariantCulture, out var cents)
            && cents == price * 100;
        var isWhole = countsCents || price > WithoutCents || LanguageManager.Instance.selectedLanguage == LanguageType.Japanese;
        var amount = countsCents ? decimal.Round(sum * 100) : sum;
        var number = isWhole ? decimal.Truncate(amount).ToString("0", CultureInfo.InvariantCulture) : InCents(amount);
        return text[..first] + number + text[(last + 1)..];
    }
}
