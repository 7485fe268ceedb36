namespace Game;

/// The figure of one kind of hero at the fire: there while a hero of its kind is chosen.
public sealed class CharacterAnimaSelect : Component
{
    /// Of the aura, as large as the figure stands here.
    const float Height = 2.6f, Size = 2.2f;

    /// The kind: its place among the figures.
    public int index;

    SceneObject? aura;

    protected override void OnStarted()
    {
        index = Object.Index;
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateCharacter);
        SelectCharacterManager.Instance.changeData.Add(UpdateCharacter);
        UpdateCharacter();
    }

    protected override void OnHidden() => aura?.Destroy();

    public void UpdateCharacter()
    {
        var slots = SelectCharacterManager.Instance.dataCreatePlayerInfos;
        var place = SelectCharacterData.Instance.dataPlayer.Index;
        if (place >= slots.Count) return;
        Object.On = slots[place].idPlayer == index;
        if (!Object.On) return;
        Object.Below<SkinPlayer>()?.Dress(slots[place]);
        ShowAura(slots[place].dataPlayer?.rebirthLevel ?? 0);
    }

    /// It shines in the world behind him.
    void ShowAura(int rebirths)
    {
        aura?.Destroy();
        if (rebirths == 0 || Scenes.Find<Camera>() is not { } camera || ObjectDataManager.Instance.GetRebirthVfx(rebirths) is not { } light) return;
        var feet = camera.Object.ScenePlace + Object.ScenePlace * camera.HalfHeight;
        (light.ScenePlace, light.Scale) = (new(feet.X, feet.Y + Height, 0), new(Size));
        aura = light;
    }
}
