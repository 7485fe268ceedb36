namespace Game;

/// Which of the player's heroes is chosen, and what can be done with him.
public sealed class SelectCharacterData : SingletonMono<SelectCharacterData>
{
    /// The place of the chosen hero.
    public DataIndex dataPlayer = null!;

    /// Takes the hero of a place out of the list.
    public Action<int>? deleteSlot;

    static SelectCharacterManager Manager => SelectCharacterManager.Instance;

    public void ButtonStart() => Manager.PlayGamePlayer(dataPlayer.Index);

    public void ButtonDelete()
    {
        var place = dataPlayer.Index;
        Manager.DeleteSlotPlayer(place, () =>
        {
            deleteSlot?.Invoke(place);
            dataPlayer.Index = 0;
        });
    }
}
