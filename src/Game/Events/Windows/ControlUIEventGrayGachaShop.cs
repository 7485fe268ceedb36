namespace Game;

/// <summary>Which of the packs are shown.</summary>
public enum TypeShop { EventGrayGacha, EventSpecial }

/// <summary>Sells coins for the boards.</summary>
public sealed class ControlUIEventGrayGachaShop : AnimatorPanel
{
    public ItemUIShopAccessories itemShop1 = null!, itemShop2 = null!;

    public void Init(TypeShop type)
    {
        var packs = DynamicDataLoader.Instance.EventData.listeventGrayGachaShop;
        itemShop1.FillDataView(packs[0]);
        itemShop2.FillDataView(packs[type == TypeShop.EventGrayGacha ? 1 : 2]);
    }
}
