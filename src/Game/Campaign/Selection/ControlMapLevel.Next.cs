namespace Game;

/// <summary>The map after a battle. When it was won the next lamp begins to burn, and its stage is offered.</summary>
public sealed partial class ControlMapLevel
{
    Routine? lighting;
    LevelMapSelect? lit, before;

    /// <summary>Offers the stage that the signpost names.</summary>
    public void GoOn()
    {
        LoadUIMap();
        Restart(ref lighting, Offer(itemLevel[Campaign.stageProcessing]));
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
        Menu.controlRequestMap?.RequestSelectMap(next);
    }

    /// <param name="lamp">Where the campaign goes on.</param>
    IEnumerator<Wait> Offer(LevelMapSelect lamp)
    {
        var isNew = Campaign.isLampNew && !Campaign.IsCompletedStage(TypeLevelMap.Normal, lamp.mapId, lamp.stageId);
        Campaign.isLampNew = false;
        if (isNew)
        {
            lit = lamp;
            before = lamp.stageId > 0 ? itemLevel[lamp.stageId - 1] : null;
            yield return Wait.For(Run(lamp.LightUp(before)));
        }
        lit = null;
        if (Navigator.currentWindow == windowType) Lead(Campaign.WhereHeGoesOn());
    }

    void StopLighting()
    {
        lighting?.Stop();
        lit?.StopLighting(before);
        lit = null;
    }
}
