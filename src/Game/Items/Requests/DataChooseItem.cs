namespace Game;

/// <summary>A request to choose among accessories in the bag.</summary>
public sealed class DataChooseItem
{
    /// <summary>At most so many.</summary>
    public int numberChoose;
    /// <summary>The window that asks stays open behind the choice.</summary>
    public bool isKeepParent;
    public List<ItemAccessories> items = [];
    /// <summary>Chosen when it opens.</summary>
    public List<ItemAccessories> currentChoose = [];
    public List<ItemAccessories> cannotChoose = [];
    public Action<List<ItemAccessories>>? actionChoose;

    public bool CanChoose(ItemAccessories item) => currentChoose.Contains(item) || !cannotChoose.Contains(item);

    public void PreProcess()
    {
        CheckCurrentChooseAndEquipped();
        Sort();
    }

    /// <summary>What any hero wears is no choice.</summary>
    public void CheckCurrentChooseAndEquipped()
    {
        foreach (var hero in Hub.dataCreatePlayer!.listPlayerCreated)
            foreach (var place in hero.IdAccessory.Where(place => place >= 0))
                if (Ledger.GetItemByIdOnInventory(TypeResources.Accessory, place) is { } worn) cannotChoose.Add(worn);
    }

    /// <summary>What can be chosen first, then low levels, then high ids.</summary>
    public void Sort() => items = [.. items.OrderByDescending(CanChoose).ThenBy(item => item.level).ThenByDescending(item => item.idItem)];
}
