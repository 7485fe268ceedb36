namespace Game;

/// <summary>Tells the player what he lacks, how it comes by itself, and who sells it.</summary>
public sealed class ControlUIBuyItems : BasePopup
{
    public Label lbNotification = null!;

    /// <summary>Says how to get it without buying.</summary>
    public Label where = null!;

    public List<ItemUIShop> listItems = [];

    /// <summary>How much is missing.</summary>
    public int requireValue;
    public TypeTabShop typeTabShop;

    public void UpdateInfo(int value, string notification, TypeTabShop typeTabShop)
    {
        requireValue = value;
        this.typeTabShop = typeTabShop;
        lbNotification.Text = notification;
        where.Text = Localize.Text($"where_{typeTabShop.ToString().ToLowerInvariant()}{(IsPaidByLevels && !LevelsLeft ? "_at_the_end" : "")}");
        var offers = Offers();
        for (var i = 0; i < listItems.Count; i++) listItems[i].LoadInfo(offers[i]);
    }

    bool IsPaidByLevels => typeTabShop is TypeTabShop.Soul or TypeTabShop.Stamina;

    /// <summary>Each is paid once, for whichever hero reaches it first.</summary>
    static bool LevelsLeft => Hub.dataCreatePlayer!.bonusLevelUp <= UtilityGame.MAX_HERO_LEVEL;

    /// <summary>First the smallest offer that is enough, then larger ones. What is sold out until tomorrow comes last.</summary>
    List<ShopItemValue> Offers()
    {
        var rows = ObjectDataManager.Instance.shopData.Shown(typeTabShop).ToList();
        var tooSmall = rows.TakeWhile(row => row.Given.value < requireValue).Count();
        var start = Math.Min(tooSmall, rows.Count - listItems.Count);
        return [.. rows.Skip(start).Concat(rows.Take(start)).OrderBy(row => row.IsSoldOut).Take(listItems.Count)];
    }
}
