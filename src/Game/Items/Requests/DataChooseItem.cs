namespace Game;

/// A request to choose among accessories in the bag.
public sealed class DataChooseItem
{
    /// At most so many.
    public int numberChoose;
    /// The window that asks stays open behind the choice.
    public bool isKeepParent;
    public List<ItemAccessories> items = [];
    /// Chosen when it opens.
    public List<ItemAccessories> currentChoose = [];
    public List<ItemAccessories> cannotChoose = [];
    public Action<List<ItemAccessories>>? actionChoose;

    public bool CanChoose(ItemAccessories item) => currentChoose.Contains(item) || !cannotChoose.Contains(item);

    public void PreProcess()
    {
        CheckCurrentChooseAndEquipped();
        Sort();
    }

    /// What any hero wears is no choice.
    public void CheckCurrentChooseAndEquipped()
    {
        foreach (var hero in GameManager.Instance.dataCreatePlayer!.listPlayerCreated)
            foreach (var place in hero.IdAccessory.Where(place => place >= 0))
                if (ResourcesUtil.Instance.GetItemByIdOnInventory(TypeResources.Accessory, place) is { } worn) cannotChoose.Add(worn);
    }

    /// What can be chosen first, then low levels, then high ids.
    public void Sort() => items = [.. items.OrderByDescending(CanChoose).ThenBy(item => item.level).ThenByDescending(item => item.idItem)];
}
