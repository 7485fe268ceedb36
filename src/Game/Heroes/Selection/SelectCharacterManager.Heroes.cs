namespace Game;

/// <summary>Heroes leave the camp: for the road, or for good.</summary>
public partial class SelectCharacterManager
{
    /// <summary>A hero is on his way out. Further presses do nothing.</summary>
    public bool IsLeaving { get; private set; }

    public void PlayGamePlayer(int indexPlayer)
    {
        if (IsLeaving) return;
        IsLeaving = true;
        var hub = Hub;
        ControlSlotPlayer.idSlotOld = indexPlayer;
        hub.SelectPlayerStartGame(indexPlayer);
        hub.StartTimeSlotPlay();
        loading.TurnOnLoading();
        SceneController.Instance.LoadScence(NameScene.mainMenu, true);
    }

    /// <summary>Asks first. `ok` follows when other heroes are left.</summary>
    public void DeleteSlotPlayer(int slotIndex, Action ok)
    {
        var slot = dataCreatePlayerInfos[slotIndex];
        PopupManager.Instance.OpenLossQuestion(Names.Farewell(slot.Name, slot.LvPlayer + 1), () =>
        {
            RemovePlayer(slotIndex);
            if (dataCreatePlayerInfos.Count == 0)
            {
                HasNotData();
                return;
            }
            ok();
            changeData.Send();
            UpdateNumberSlot();
        });
    }

    void RemovePlayer(int indexSelectSlot)
    {
        Hub.RemovePlayer(dataCreatePlayerInfos[indexSelectSlot].indexCreate);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.DeleteChar);
    }
}
