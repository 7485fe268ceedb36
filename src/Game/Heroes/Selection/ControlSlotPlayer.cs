namespace Game;

/// <summary>The row of the player's heroes.</summary>
public sealed class ControlSlotPlayer : Component
{
    sealed class LastVisit
    {
        public int Slot;
    }

    /// <summary>Chosen when the row is built: the hero that was played last in this run.</summary>
    public static ref int idSlotOld => ref Application.State<LastVisit>().Slot;

    public ScrollArea scroll = null!;
    public SceneObject itemTemplate = null!;
    /// <summary>Holds the heroes, and after them whatever else lies in the row.</summary>
    public Grid conten = null!;
    public List<ItemSlotPlayer> itemSlots = [];

    protected override void OnStarted()
    {
        SelectCharacterData.Instance.deleteSlot = DeleteSlot;
        for (var slot = 0; slot < SelectCharacterManager.Instance.dataCreatePlayerInfos.Count; slot++)
            SceneObject.Make(itemTemplate, conten.Object).Index = slot;
        CollectRows();
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(KeepInView);
        After((float)Clock.Step, ChooseLast, real: true);
    }

    void CollectRows()
    {
        itemSlots = conten.Object.AllBelow<ItemSlotPlayer>();
        foreach (var item in itemSlots) item.Init();
        conten.LayOut();
    }

    void ChooseLast()
    {
        if (idSlotOld < itemSlots.Count) itemSlots[idSlotOld].widget.Press();
    }

    void KeepInView() =>
        scroll.GoTo((SelectCharacterData.Instance.dataPlayer.Index + 0.5f) * conten.CellWidth - scroll.Get<Panel>()!.Width / 2);

    void DeleteSlot(int slot)
    {
        itemSlots[slot].Object.Destroy();
        idSlotOld = 0;
        CollectRows();
    }
}
