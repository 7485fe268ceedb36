using static Game.UtilityGame;

namespace Game;

/// <summary>The list of heroes, and who the chosen one is. Only the plain camp has it.</summary>
public sealed class ManagerCreateSelectSlotPlayer : Component
{
    /// <summary>One for each hero that there may be.</summary>
    public List<ControlSlotPlayerCreate> listSlotPlayer = [];

    /// <summary>After the last hero: a place for the next one, or a lock.</summary>
    public SceneObject btnCreate = null!, btnUnlock = null!;
    public SkinPlayer skinPlayer = null!;
    public Label txtNameChar2 = null!, txtlevelInfoSlot = null!, txtAtack = null!, txtDef = null!, txtHP = null!;

    /// <summary>How far he has come since his last level.</summary>
    public Bar slideExpChar = null!;
    public InfoItem worn = null!;
    public ScrollArea scroll = null!;

    public int slotIndex;

    static SceneLoadCharacter Camp => SceneLoadCharacter.Instance;

    public void Show(List<DataCreatePlayerInfo> slots)
    {
        for (var i = 0; i < listSlotPlayer.Count; i++) listSlotPlayer[i].Show(i, slots.ElementAtOrDefault(i));
        btnCreate.On = slots.Count < MAX_HERO;
        btnUnlock.On = !btnCreate.On;
        scroll.ToStart();
        Choose(0);
    }

    public void Choose(int position)
    {
        slotIndex = position;
        foreach (var row in listSlotPlayer) row.SetSelected(row.slotId == position);
        var slot = Camp.Slots[position];
        txtNameChar2.Text = slot.Name;
        txtlevelInfoSlot.Text = NumberText.Level(slot.LvPlayer);
        slideExpChar.Value = slot.ExpPlayer / ObjectDataManager.Instance.GetHeroDataLevel(slot.idPlayer, slot.LvPlayer).NextExp;
        worn.Show(slot);
        skinPlayer.Become(slot.idPlayer);
        skinPlayer.Dress(slot);
        if (Hub.GetHeroStat(position) is not { } stats)
        {
            Log.Error("Stats can't be null");
            return;
        }
        txtAtack.Text = $"{stats[StatType.PhysicalDamage]}";
        txtDef.Text = $"{stats[StatType.PhysicalDefense]}";
        txtHP.Text = $"{stats[StatType.Health]}";
    }

    public void StartGamePlayer() => Camp.StartGameWithChar(slotIndex);
    public void DeletePlayer() => Camp.DeletePlayer(slotIndex);
}

/// <summary>One hero in the list. The chosen one takes a step forward. Only the plain camp has it.</summary>
public sealed class ControlSlotPlayerCreate : Component
{
    const float Step = 36, Seconds = 0.1f;

    public ManagerCreateSelectSlotPlayer control = null!;
    public Label txtNameChar = null!, txtLevel = null!;
    public Picture portrait = null!;
    public SceneObject card = null!, bgSelected = null!;
    public int slotId;

    public void Show(int position, DataCreatePlayerInfo? slot)
    {
        slotId = position;
        Object.On = slot != null;
        if (slot == null) return;
        txtNameChar.Text = slot.Name;
        txtLevel.Text = $"{ObjectDataManager.Instance.GetHero(slot.idPlayer).Name}  {NumberText.Level(slot.LvPlayer)}";
        portrait.Sprite = GetSpriteHeroName(slot.idPlayer);
    }

    public void SetSelected(bool chosen)
    {
        bgSelected.On = chosen;
        Glide.Move(card, chosen ? new(Step, 0, 0) : default, Seconds);
    }

    public void SelectCharacter() => control.Choose(slotId);
}
