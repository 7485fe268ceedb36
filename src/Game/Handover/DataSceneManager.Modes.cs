/*
 * Stores what survival, trick, arena and team battles need before they begin. Survival and trick
 * runs end in SaveHero, which takes a new snapshot of the hero and lists his power-ups. Duels
 * share the SaveDataAutoBattle overload without a score, which takes the snapshot but leaves the
 * power-ups alone.
 */
namespace Game;

/// <summary>The setup of the other modes.</summary>
public partial class DataSceneManager
{
    public DataPlayerInGamePlay dataEnemy = new();
    public string namePlayer = "", nameEnemy = "";
    public int levelEnemy;

    /// <summary>Bets on an arena battle.</summary>
    public int goldBet, soulBet;

    /// <summary>The score of the duel before this fight.</summary>
    public OpponentFightScore? scoreData;
    public List<DataPlayerInGamePlay> listDataTeam1 = [], listDataTeam2 = [];

    /// <summary>In seconds.</summary>
    public int bestTimeSurvival;
    public bool isSkipTrickMode;

    /// <summary>The player has ended the last run himself.</summary>
    public bool hasLeftRun;

    public void SaveDataSurvival(bool[] powerUps)
    {
        SaveRatios();
        rateDropEventCoin = EventCoins.SurvivalRate;
        var best = Hub.currentDataPlayer!.timeBestSurvival;
        bestTimeSurvival = UtilityGame.ConvertSecond(best.X, best.Y);
        SaveHero(powerUps);
    }

    /// <summary>
    /// The caller gives the ratios here, where survival reads them from the account.
    /// </summary>
    public void SaveDataTrickMode(bool[] powerUps, int ratioGold, int ratioExp, float rateDropEventCoin)
    {
        this.ratioGold = ratioGold;
        this.ratioExp = ratioExp;
        this.rateDropEventCoin = rateDropEventCoin;
        SaveHero(powerUps);
    }

    public void SaveDataPVP(int typeMap, DataPlayerInGamePlay dataEnemy)
    {
        mapId = typeMap;
        namePlayer = Hub.currentDataPlayer!.namePVP;
        SaveDataAutoBattle(dataEnemy);
    }

    public void SaveDataAutoBattle(DataPlayerInGamePlay fight, OpponentFightScore? scoreData)
    {
        this.scoreData = scoreData;
        // Must come before the names are read, since it renews dataPlayer; otherwise the previous
        // snapshot's name would be shown. Levels in a snapshot count from 0, so an opponent with l
        // = 11 gets levelEnemy 12.
        SaveDataAutoBattle(fight);
        (namePlayer, nameEnemy, levelEnemy) = (dataPlayer.n, fight.n, fight.l + 1);
    }

    public void SaveDataAutoBattle(DataPlayerInGamePlay fight)
    {
        dataPlayer = Hub.GetDataPlayerInGamePlay();
        dataEnemy = fight;
    }

    /// <summary>
    /// Keeps the caller's lists themselves, so later changes to them show here too.
    /// </summary>
    public void SaveDataFullTeamBattle(List<DataPlayerInGamePlay> team1, List<DataPlayerInGamePlay> team2) =>
        (listDataTeam1, listDataTeam2) = (team1, team2);
}
