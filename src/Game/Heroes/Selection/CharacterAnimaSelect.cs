namespace Game;

/// <summary>The figure of one kind of hero at the fire: there while a hero of its kind is chosen.</summary>
public sealed class CharacterAnimaSelect : Component
{
    /// <summary>Of the aura, as large as the figure stands here.</summary>
    const float Height = 2.6f, Size = 2.2f;

    /// <summary>The kind: its place among the figures.</summary>
    public int index;

    SceneObject? aura;

    protected override void OnStarted()
    {
        index = Object.Index;
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateCharacter);
        SelectCharacterManager.Instance.changeData.Add(UpdateCharacter);
        UpdateCharacter();
    }

    protected override void OnShown() => aura?.On = true;
    protected override void OnHidden() => aura?.On = false;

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

    /// <summary>It shines in the world behind him.</summary>
    void ShowAura(int rebirths)
    {
        aura?.Destroy();
        aura = null;
        if (rebirths == 0 || Scenes.Find<Camera>() is not { } camera || ObjectDataManager.Instance.GetRebirthVfx(rebirths) is not { } light)
            return;
        var feet = camera.Object.ScenePlace + Object.ScenePlace * camera.HalfHeight;
        (light.ScenePlace, light.Scale) = (new(feet.X, feet.Y + Height, 0), new(Size));
        aura = light;
    }
}
