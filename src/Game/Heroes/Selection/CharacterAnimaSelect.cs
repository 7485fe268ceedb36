namespace Game;

/// The figure of one kind of hero at the fire: there while a hero of its kind is chosen.
public sealed class CharacterAnimaSelect : Component
{
    /// The kind: its place among the figures.
    public int index;

    protected override void OnStarted()
    {
        index = Object.Index;
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateCharacter);
        SelectCharacterManager.Instance.changeData.Add(UpdateCharacter);
        UpdateCharacter();
    }

    public void UpdateCharacter()
    {
        var slots = SelectCharacterManager.Instance.dataCreatePlayerInfos;
        var place = SelectCharacterData.Instance.dataPlayer.Index;
        if (place >= slots.Count) return;
        Object.On = slots[place].idPlayer == index;
        if (Object.On) Object.Below<SkinPlayer>()?.Dress(slots[place]);
    }
}
