namespace Game;

/// <summary>The player takes one thing out of a box. The caller hands it out.</summary>
public sealed class ChooseItemRandomBox : RewardPanel
{
    const int None = -1;

    public Button btnClaim = null!;

    /// <summary>By the place of their reward.</summary>
    public List<ElementChooseRandomBox> listChoose = [];

    /// <summary>The chosen place; -1 is none.</summary>
    public int id = None;

    /// <summary>Kept for the caller.</summary>
    public int dataId;

    Action<Item>? confirm;

    protected override void OnCreated() => items.actionFill = Mark;

    public void Open(ItemRandomBoxDataPost data, int dataid, Action<Item> confirm)
    {
        if (IsOpened) return;
        id = None;
        dataId = dataid;
        this.confirm = confirm;
        btnClaim.On = false;
        Show(data.title, data.descriptions, data.dataRandomBox, data.isKeepParent, data);
    }

    /// <summary>What he has already is no choice, nor are potions that come with the box.</summary>
    void Mark(ItemGiftCode icon, int place)
    {
        var mark = icon.Object.Below<ElementChooseRandomBox>(hidden: true)!;
        if (place == listChoose.Count) listChoose.Add(mark);
        mark.Init(place, this);
        mark.Object.On = icon.ItemData is { } item && !Hub.IsOwned(item);
    }

    public void WhenClick(int id)
    {
        if (this.id != None && this.id != id) listChoose[this.id].OffTick();
        this.id = id;
        btnClaim.On = true;
        Focus.GoTo(btnClaim);
    }

    public void Confirm()
    {
        if (!IsOpened || id == None || items.Icons.ElementAt(id).ItemData is not { } chosen) return;
        Close();
        confirm?.Invoke(chosen);
    }
}

/// <summary>Lies over a reward: a press chooses it, another one tells more about it.</summary>
public sealed class ElementChooseRandomBox : Component
{
    public SceneObject tickObj = null!;
    public int id;
    public ChooseItemRandomBox? choose;

    public bool isTick => tickObj.On;

    public void Init(int id, ChooseItemRandomBox choose)
    {
        this.id = id;
        this.choose = choose;
        OffTick();
    }

    public void OnClick()
    {
        if (isTick)
        {
            choose?.items.Icons.ElementAt(id).OnClick();
            return;
        }
        choose?.WhenClick(id);
        OnTick();
    }

    public void OnTick() => tickObj.On = true;
    public void OffTick() => tickObj.On = false;
}
