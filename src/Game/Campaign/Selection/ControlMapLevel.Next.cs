namespace Game;

/// <summary>The map after a battle. When it was won the next lamp begins to burn, and its stage is offered.</summary>
public sealed partial class ControlMapLevel
{
    Routine? lighting;
    LevelMapSelect? lit, before;

    /// <summary>Offers the stage after the one that was won.</summary>
    public void GoOn(int mapId, int stageId)
    {
        if (++stageId >= Campaign.listAllMap[mapId].listMapState.Count) (mapId, stageId) = (mapId + 1, 0);
        LoadMap(Math.Min(mapId, Campaign.NumberMap - 1));
        if (mapId < Campaign.NumberMap) Restart(ref lighting, Offer(itemLevel[stageId]));
    }

    /// <summary>Leads the keys to this stage.</summary>
    public void GoBack(int mapId, int stageId)
    {
        LoadMap(mapId);
        var stage = itemLevel[stageId];
        Focus.GoTo(stage.Get<Button>()!);
    }

    /// <summary>Offers a stage that isn't the campaign's next one.</summary>
    public void Lead(StageOnOffer next)
    {
        GoBack(next.Map, next.Stage);
        Menu.controlRequestMap?.RequestSelectMap(next.Difficulty, next.Map, next.Stage);
    }

    IEnumerator<Wait> Offer(LevelMapSelect next)
    {
        var isNew = Campaign.isLampNew;
        Campaign.isLampNew = false;
        if (isNew && next.IsHere)
        {
            lit = next;
            before = next.stageId > 0 ? itemLevel[next.stageId - 1] : null;
            yield return Wait.For(Run(next.LightUp(before)));
        }
        lit = null;
        if (Navigator.currentWindow != windowType) yield break;
        Focus.GoTo(next.Get<Button>()!);
        next.ClickStart();
        Menu.controlRequestMap?.ClickLevelMap(Campaign.DifficultyToOffer(next.mapId, next.stageId));
    }

    void StopLighting()
    {
        lighting?.Stop();
        lit?.StopLighting(before);
        lit = null;
    }
}
