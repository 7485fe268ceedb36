using System.Globalization;

namespace Game;

/// <summary>A costume: all that a hero wears at once.</summary>
public sealed class SkinData : IComparable<SkinData>
{
    /// <summary>Owned ones come behind all others.</summary>
    const int Owned = 100;

    [Column("name")] public string skinName = "";

    /// <summary>What shows it on the figure.</summary>
    public string animationSkinName = "";
    public int playerId, id;

    /// <summary>In US dollars and in soul; 0 isn't sold for that.</summary>
    public float price, soul;

    /// <summary>It is won, never bought.</summary>
    public bool isEvent;
    public bool isFreeInPaidVersion;
    public string androidIdStore = "", iosIdStore = "";
    public int priority;

    public bool IsOwned => isFreeInPaidVersion && Hub.isBuyVersion || Hub.IsOwnedSkin(playerId, id);

    public bool IsForSale => !isEvent && !IsOwned;

    /// <summary>Nothing where money doesn't buy it. It goes to the hero it was made for, whoever is played.</summary>
    public Product? Product => androidIdStore == "" ? null : new(
        androidIdStore, () => SkinName, price, Product.Always(new(TypeResources.Skin, playerId, id)), "shop", "0")
    {
        IsOwned = () => IsOwned,
        Bought = static goods =>
        {
            PopupManager.Instance.TellBought(UtilityGame.NotificationBuySkinSucces, goods.allItem[0]);
            PopupManager.Instance.PostEvent(EventID.BuySkinSuccess);
        },
    };

    public int Priority => IsOwned ? priority + Owned : priority;

    public string SkinName => Localize.Text("skin_name_" + skinName.ToLower(CultureInfo.InvariantCulture).Replace(' ', '_'));

    public int CompareTo(SkinData? other) => Priority.CompareTo(other?.Priority);
}
