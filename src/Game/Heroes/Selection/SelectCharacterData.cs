namespace Game;

/// <summary>Which of the player's heroes is chosen, and what can be done with him.</summary>
public sealed class SelectCharacterData : SingletonMono<SelectCharacterData>
{
    /// <summary>The place of the chosen hero.</summary>
    public DataIndex dataPlayer = null!;

    /// <summary>Takes the hero of a place out of the list.</summary>
    public Action<int>? deleteSlot;

    static SelectCharacterManager Manager => SelectCharacterManager.Instance;

    public void ButtonStart()
    {
        BaseTracking.Instance.firebase.ButtonClick("Character", "Start", Hub.selectedHeroId);
        Manager.PlayGamePlayer(dataPlayer.Index);
    }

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
