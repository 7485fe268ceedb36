using System.Globalization;

namespace Game;

/// <summary>What a tab of the shop shows.</summary>
public abstract class ContentTabShop : Component
{
    protected override void OnCreated() => Init();

    protected abstract void Init();
}

/// <summary>The shelves of one currency.</summary>
public sealed class TabShopResources : ContentTabShop
{
    public TypeTabShop typeTabShop;
    public ItemUIShop example = null!;
    public Grid shelves = null!;

    /// <summary>One of the packages; another each week.</summary>
    public ItemUIPackage pick = null!;

    protected override void Init()
    {
        foreach (var row in ObjectDataManager.Instance.shopData.Shown(typeTabShop))
            SceneObject.Make(example, shelves.Object).LoadInfo(row);
        var packages = ObjectDataManager.Instance.packageData.listPackageData;
        pick.LoadInfo(packages[ISOWeek.GetWeekOfYear(Today.OfServer) % packages.Count]);
    }
}
