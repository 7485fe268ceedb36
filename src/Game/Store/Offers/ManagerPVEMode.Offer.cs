namespace Game;

public partial class ManagerPVEMode
{
    ControlUIOfferEndGame? offer;

    protected override void CheckEscape()
    {
        if (offer is { IsOpened: true }) offer.Close();
        else if (isWinGame && canBackToMenu && controlUI is not { IsGiftOpen: true }) MeetFirst(BackMenu);
        else base.CheckEscape();
    }

    /// <summary>
    /// Offered once for each land's boss, while he is unbeaten. If the day had its offer already, or the player can't pay it, this one waits
    /// in the menu.
    /// </summary>
    IEnumerator<Wait> CheckOfferEndgame()
    {
        yield return Wait.FrameEnd;
        yield return Read();
        var offers = Hub.dataAccount!.limitedOffer;
        if (Hub.isTryingHero || Campaign.IsCompletedStage(TypeLevelMap.Normal, mapId, stageId)) yield break;
        var pack = ObjectDataManager.Instance.listLimitedOfferData.Find(pack =>
            pack is { IsAfterBattle: true, Stage: { } stage } && offers.OpenEndGames[pack.id] && (stage.Map, stage.Stage) == (mapId, stageId));
        if (pack == null) yield break;
        offers.OpenEndGames[pack.id] = false;
        var isShown = pack.IsInReach(Today.Now.AddSeconds(pack.duration)) && OfferPause.Take();
        if (!isShown) offers.AddPack(pack, Today.Now);
        if (!isShown) yield break;
        offer = Assets.Make("UI/GamePlay/OfferEndGame", controlUI!.Object)!.Get<ControlUIOfferEndGame>()!;
        offer.Init(pack);
    }
}
