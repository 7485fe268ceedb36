namespace Game;

/// <summary>The portrait of one kind of hero, to choose it.</summary>
public sealed class ItemCharacter : ItemEquip
{
    const float Chosen = 1, Others = 0.9f;

    public int idHero;
    /// <summary>Marks the chosen one; marks those that aren't the player's yet.</summary>
    public SceneObject effectSelect = null!, locked = null!;

    protected override void OnCreated()
    {
        InitEquip(UtilityGame.GetIndexHero(idHero));
        ShowLock();
        this.When(EventID.OwnHero, ShowLock);
    }

    void ShowLock() => locked.On = ControlUICreateCharacter.IsForSale(idHero);

    public override void Normal() => UnEquip();
    public override void Equip() => Look(true, Chosen);
    public override void UnEquip() => Look(false, Others);

    void Look(bool chosen, float scale) => (effectSelect.On, Object.Scale) = (chosen, new(scale));
}
