namespace Game;

/// <summary>One of the player's heroes in the row.</summary>
public sealed class ItemSlotPlayer : ItemEquip
{
    const float scaleEquip = 1, scaleUnEquip = 0.8f, Seconds = 0.12f;

    public Button widget = null!;
    public Picture banner = null!, avata = null!;
    public Label namePlayer = null!, level = null!;

    /// <summary>His title, once he has been reborn.</summary>
    public Label nameRebirth = null!;

    /// <summary>Marks the hero who takes part in The Long Walk.</summary>
    public SceneObject eventlabel = null!;
    public Colour colorEquip = Colour.White, colorUnEquip = Colour.White;

    /// <summary>Its place in the row is that of its slot.</summary>
    public void Init() => InitEquip(SelectCharacterData.Instance.dataPlayer, Object.Index);

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        var slot = SelectCharacterManager.Instance.dataCreatePlayerInfos[index];
        namePlayer.Text = slot.Name;
        level.Text = NumberText.Level(slot.LvPlayer);
        var rebirths = slot.dataPlayer?.rebirthLevel ?? 0;
        nameRebirth.Text = rebirths > 0
            ? Localize.Text(ObjectDataManager.Instance.rebirthData.GetRebirthLeveData(rebirths).title)
            : "";
        eventlabel.On = Hub.dataAccount?.dataEventLevelChallenges.GetCurrentData()?.IsWalkedBy(slot) == true;
        banner.Sprite = $"banner_hero{slot.idPlayer}";
        avata.Sprite = UtilityGame.GetSpriteHeroName(slot.idPlayer);
    }

    public override void Normal() => UnEquip();
    public override void Equip() => Look(colorEquip, scaleEquip);
    public override void UnEquip() => Look(colorUnEquip, scaleUnEquip);

    void Look(Colour colour, float scale)
    {
        banner.Colour = colour;
        Glide.Scale(Object, scale, Seconds);
    }
}
