namespace Game;

/// Heroes leave the camp: for the road, or for good.
public partial class SelectCharacterManager
{
    public void PlayGamePlayer(int indexPlayer)
    {
        var hub = GameManager.Instance;
        ControlSlotPlayer.idSlotOld = indexPlayer;
        hub.SelectPlayerStartGame(indexPlayer);
        hub.StartTimeSlotPlay();
        loading.TurnOnLoading();
        if (nextScene == NameScene.gameplayPVEMode) ToNextStage();
        else SceneController.Instance.LoadScence(nextScene, true);
    }

    /// Straight on along the road, as long as there is no menu. At its end the last stage is fought again.
    static void ToNextStage()
    {
        var road = MapLevelManager.Instance;
        road.SetMapProcess();
        var (map, stage) = (road.mapProcessing, road.stageProcessing);
        if (Assets.Get<SceneObject>(DataSceneManager.PathOfMap(map)) == null) (map, stage) = (map - 1, UtilityGame.MAX_STAGE_ID);
        road.StartMapLevel(TypeLevelMap.Normal, map, stage, []);
    }

    /// Asks first. `ok` follows when other heroes are left.
    public void DeleteSlotPlayer(int slotIndex, Action ok)
    {
        var slot = dataCreatePlayerInfos[slotIndex];
        PopupManager.Instance.OpenLossQuestion(UtilityGame.FarewellTo(slot.Name, slot.LvPlayer + 1), () =>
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
        GameManager.Instance.RemovePlayer(dataCreatePlayerInfos[indexSelectSlot].indexCreate);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.DeleteChar);
    }
}
