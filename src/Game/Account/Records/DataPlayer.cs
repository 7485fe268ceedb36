namespace Game;

/// <summary>All that belongs to one hero alone. Saved field by field, so names and order are the format.</summary>
[Short("""
    na=namePlayer np=namePVP ew=eloWeek el=eloLifeTime bw=battleWin bl=battleLose bq=battleQuit bs=battleStreak ts=turnSurvivalWasPlay
    tsb=turnSurvivalBuy ip=isPlayingBattlePVP ic=isRequireChangeName nc=numberRequireChangeName gb=goldBet sb=soulBet sp=sessionPVP
    ss=skipSoul nf=numFindNextToday ntbl=numTurnBattleLadderBuyOnSeason ntlb=numTurnBattleLadderBuyLiveTime lv=_lvPlayer ex=_expPlayer
    st=_stamina msl=maxSlotItem tps=timePlayServival tbs=timeBestSurvival rbtm=roundBestTrickMode sti=skipTime sg=skipGold ssk=_soulStreak
    se=skipExp est=exitSurTrickTimeOrRound esg=exitSurTrickGold ess=exitSurTrickSoul ese=exitSurTrickExp esi=exitSurTrickItems
    srt=skipRoundTrickMode stt=skipTimeTrickMode sgt=skipGoldTrickMode sst=skipSoulTrickMode set=skipExpTrickMode cpt=countPlayTrickMode
    tpt=timePlayTrickMode iw=itemWeapon ia=itemArmor ir=itemRing iv=itemVong ips=isPlayedServival ipt=isPlayedTrickMode ls=EquippedSkills
    sk=skillData lm=listDataMap lpm=PowerUpsMap lps=PowerUpsSurvival lpt=PowerUpsTrick lpp=PowerUpsArena lk=OwnedSkinsId ak=activeSkinId
    wp=weaponId am=armorId ap=activePetSupportId lg=claimedGrowUpPackageId lgs=claimedGrowUpPackageSkipId ig=isBoughtGrowUpPackage
    igs=isBoughtGrowUpPackageSkip blu=_bonusLevelUp lr=rebirthLevel lsl=lastSeasonLadder sld=countDataBuyShopLadder lf=ladderFight ll=lastLamp
    """, Stay = """
    In others: listDataPowerUpMap listDataPowerUpServival listDataPowerUpTrickMode listDataPowerUpPVPMode ownedSkinsId. Read from the
    counters: dataPersonalRecord. Soon over: timeLastFindNext numTurnBattleLadder stageIdLose. What the menu has pointed out: isPlayedPVP
    isPlayedLadder isPlayedDuel isClickedGrowUpTab
    """)]
public sealed partial class DataPlayer
{
    public const int FirstElo = 1000;
    const int FreeLadderTurns = 50, Nothing = -1;

    [Stored] string? namePlayer;
    /// <summary>As arena opponents see it.</summary>
    public string namePVP = "";
    public int eloWeek = FirstElo, eloLifeTime = FirstElo;
    public int battleWin, battleLose, battleQuit;
    public int battleStreak;
    public int sessionPVP;
    public int turnSurvivalWasPlay, turnSurvivalBuy;
    /// <summary>Started and not settled yet.</summary>
    public bool isPlayingBattlePVP;
    /// <summary>The season of a ladder fight that has begun and isn't settled yet; 0 for none.</summary>
    public int ladderFight;
    public bool isRequireChangeName;
    public int numberRequireChangeName;
    public int goldBet, soulBet;
    public string? timeLastFindNext;
    public int numFindNextToday;
    public int numTurnBattleLadder = FreeLadderTurns;
    public int numTurnBattleLadderBuyOnSeason, numTurnBattleLadderBuyLiveTime;
    public int lastSeasonLadder;
    public int stageIdLose = Nothing;
    /// <summary>The stage to which he has come on the road; 0 for none.</summary>
    public int lastLamp;
    public DataPersonalRecord dataPersonalRecord = new();
    public int _lvPlayer;
    public long _expPlayer;
    public long _stamina;
    public int _soulStreak;
    public int maxSlotItem;
    public TimeInGame timePlayServival = TimeInGame.Never;
    public Vector2 timeBestSurvival;
    public int roundBestTrickMode;
    /// <summary>The survival result that a skipped battle gives again.</summary>
    public int skipTime;
    public long skipGold;
    public int skipSoul;
    public long skipExp;
    /// <summary>The result of a survival or trick battle that was left.</summary>
    public int exitSurTrickTimeOrRound;
    public long exitSurTrickGold;
    public int exitSurTrickSoul;
    public long exitSurTrickExp;
    public List<Item> exitSurTrickItems = [];
    public int skipRoundTrickMode, skipTimeTrickMode;
    public long skipGoldTrickMode;
    public int skipSoulTrickMode;
    public long skipExpTrickMode;
    /// <summary>Runs of the day of the last one.</summary>
    public int countPlayTrickMode;
    public TimeInGame? timePlayTrickMode;
    public DataItemEUEquip itemWeapon = new(), itemArmor = new(), itemRing = new(), itemVong = new();
    public bool isPlayedServival, isPlayedTrickMode, isPlayedPVP, isPlayedLadder, isPlayedDuel;
    public List<SkillDataPlayer> skillData = [];
    /// <summary>By power-up id.</summary>
    public List<DataPowerUp> listDataPowerUpMap = [], listDataPowerUpServival = [], listDataPowerUpTrickMode = [], listDataPowerUpPVPMode = [];
    public int rebirthLevel;
    /// <summary>From the time when each hero had a campaign of its own.</summary>
    [Stored] List<MapDataLevel> listDataMap = [];
    public List<int> countDataBuyShopLadder = [];
    [Stored] List<int> ownedSkinsId = [];
    public int activeSkinId = Nothing;
    /// <summary>Looks chosen apart from the gear.</summary>
    public int weaponId = Nothing, armorId = Nothing;
    public int activePetSupportId;
    public List<int> claimedGrowUpPackageId = [], claimedGrowUpPackageSkipId = [];
    public bool isBoughtGrowUpPackage, isBoughtGrowUpPackageSkip;
    public bool isClickedGrowUpTab;
    public int _bonusLevelUp;

    /// <summary>Told the new name.</summary>
    public Action<string> onNameChange = static _ => { };

    public string Name
    {
        get => namePlayer ?? "";
        set
        {
            if (namePlayer == value) return;
            namePlayer = value;
            onNameChange(value);
        }
    }

    /// <summary>From 0; the player sees one more.</summary>
    public int Level { get => _lvPlayer; set => _lvPlayer = value; }
    public long Exp { get => _expPlayer; set => _expPlayer = value; }
    public long Stamina { get => _stamina; set => _stamina = value; }
    public int SoulStreak { get => _soulStreak; set => _soulStreak = value; }

    /// <summary>The highest level for which the player was congratulated, as shown.</summary>
    public int lastLevelShow { get => _bonusLevelUp; set => _bonusLevelUp = value; }

    /// <summary>He has a record there.</summary>
    public bool KnowsTrickRounds => roundBestTrickMode > 0;

    /// <summary>A new day begins at midnight where the player is.</summary>
    public int TrickRunsToday => timePlayTrickMode?.IsSameDay(Today.Here) == true ? countPlayTrickMode : 0;

    public List<MapDataLevel> ListDataMap => listDataMap;
}
