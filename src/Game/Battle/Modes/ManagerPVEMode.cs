namespace Game;

/// The campaign: one stage on one difficulty.
public partial class ManagerPVEMode : ManagerModeBase
{
    /// Maps and stages count from 0.
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    public int mapId, stageId;

    /// Seconds that must be left for three and for two stars.
    public int timeTo3Star, timeTo2Star;

    int totalEnemy;

    /// Monsters still to kill, all zones together.
    public int TotalEnemyRemaining => totalEnemy;

    public override void CheckTotalEnemy()
    {
        if (--totalEnemy > 0) return;
        isWinGame = true;
        CheckToWin();
    }

    public override int FullIdStage => UtilityGame.GetStageId(typeMap, mapId, stageId);

    public override TypeLevelMap LevelMap => typeMap;

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(typeMap);

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        (typeMap, mapId, stageId) = (battle.typeLevelMap, battle.mapId, battle.stageId);
        (ratioExp, ratioGold, rateDropEventCoin) = (battle.ratioExp, battle.ratioGold, battle.rateDropEventCoin);
        (objMap, dataHero, dataPowerUp) = (battle.map, battle.dataPlayer, battle.dataPowerUp);
    }

    protected override void UpdateUI() { }

    public override void ReplayGame() { }

    /// On from the result screen: to the stages after a win, else to the map.
    public void NextToMap() => BackMenu();

    /// From the result screen to where the hero grows stronger.
    public void OpenAccessories() => BackMenu();
    public void OpenUpgradeChar() => BackMenu();
    public void OpenUpgradeSkill() => BackMenu();
}
