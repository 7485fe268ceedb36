using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The windows that other code speaks to. Asking for one makes it, but doesn't open it.</summary>
public sealed partial class ControlUIMainMenu
{
    public ControlMapLevel? controlMapLevel => Window<ControlMapLevel>(MapSelect);
    public ControlUISKillUpPlayer? controlSkillUpdate => Window<ControlUISKillUpPlayer>(TypeWindowInMainMenu.Skill);
    public ControlUIUpdateChar? controlUpgradeEquipment => Window<ControlUIUpdateChar>(Update);
    public ControlUIMode? controlPanelMode => Window<ControlUIMode>(Mode);
    public ControlUIShop? controlShop => Window<ControlUIShop>(Shop);
    public ControlUISkipBattle? controlUISkipBattle => Window<ControlUISkipBattle>(SkipBattlePVE);
    public RewardItemsRaid? rewardItemsRaid => Window<RewardItemsRaid>(RewardRaidMode);
    public ControlSocial? controlSocial => Window<ControlSocial>(Login);
    public ControlUISetting? controlUISetting => Window<ControlUISetting>(Setting);
    public ControlPersonalRecord? controlPersonalRecord => Window<ControlPersonalRecord>(PersonalRecord);
    public ControlCostume? controlUICostum => Window<ControlCostume>(Costume);
    public ControlRequestMap? controlRequestMap => Window<ControlRequestMap>(MapRequest);
    public ControlUIBonusPVE? controlUIBonusVideo => Window<ControlUIBonusPVE>(BonusPVE);
    public ControlRequestServival? controlRequestServival => Window<ControlRequestServival>(Survival);
    public ControlRequestTrickMode? controlRequestTrickMode => Window<ControlRequestTrickMode>(TrickGame);
    public ControlUIFightData? fightDataView => Window<ControlUIFightData>(FightData);
    public PopupInfoItem? popupInfoItem => Window<PopupInfoItem>(TypeWindowInMainMenu.PopupInfoItem);
    public PanelEquipController? controlUIEquip => Window<PanelEquipController>(SkinEquip);
    public ControlUIPopupPercent? controlUIPopupPercent => Window<ControlUIPopupPercent>(PopupPercent);
    public ControlUIAccessories? controlAccessory => Window<ControlUIAccessories>(Accessories);
    public PopupInventoryController? popupInventoryController => Window<PopupInventoryController>(PopupInfoItemInventory);
    public PopupBuySlotInventoryController? popupBuySlotInventory => Window<PopupBuySlotInventoryController>(PopupBuySlotInventory);
    public PopupEnoughMaterialController? popupEnoughMaterial => Window<PopupEnoughMaterialController>(PopupEnoughMaterial);
    public PopupFullSlot? controlUiFullSlot => Window<PopupFullSlot>(TypeWindowInMainMenu.PopupFullSlot);
    public ControlUIOptain? controlUIOptain => Window<ControlUIOptain>(Optain);
    public RewardItems? rewardItems => Window<RewardItems>(ShowItems);
    public RewardItems? rewardOneItem => Window<RewardItems>(ShowOneItem);
    public RewardItems? rewardTenItems => Window<RewardItems>(ShowTenItems);
    public ControlUILuckyPrizeWheel? luckyPrizeWheel => Window<ControlUILuckyPrizeWheel>(LuckyPrizeWheel);
    public ShowItemRandomBox? showItemRandomBox => Window<ShowItemRandomBox>(ShowRandomBox);
    public ControlUIChooseItem? controlUIChooseItem => Window<ControlUIChooseItem>(ChooseItem);
    public ControlUIOpenChest? controlUIOpenChest => Window<ControlUIOpenChest>(PopupOpenChest);
    public ControlUICharacterInfomation? characterInfo => Window<ControlUICharacterInfomation>(CharacterInfomation);
    public PanelQuestAchievement? controlUIQuestAchievement => Window<PanelQuestAchievement>(DailyQuestAchievement);
    public ControlUIInvestmentChoose? controlInvestmentChoose => Window<ControlUIInvestmentChoose>(InvestmentChoose);
    public ControlPetSupportDetail? controlPetSupportDetail => Window<ControlPetSupportDetail>(PetSupportDetail);
    public ControlUIPVPMode? controlUIPVPMode => Window<ControlUIPVPMode>(ArenaMode);
    public ControlUINamePVP? controlNamePVP => Window<ControlUINamePVP>(InputNamePVP);
    public ControlUIPVPMainMenu? controlPVPMainMenu => Window<ControlUIPVPMainMenu>(PVPMainMenu);
    public ControlUILeaderBoardRewardPVP? controlLeaderBoardReward => Window<ControlUILeaderBoardRewardPVP>(LeaderboardPVP);
    public ControlUIPVPReward? controlPVPReward => Window<ControlUIPVPReward>(RewardPVP);
    public ControlUILadder? controlLadder => Window<ControlUILadder>(Ladder);
    public ControlUILadderReward? controlLadderReward => Window<ControlUILadderReward>(LadderReward);
    public ControlUIDailyReward? dailyReward => Window<ControlUIDailyReward>(Event);
    public ControlUIGiftRetention? welcomeGift => Window<ControlUIGiftRetention>(GiftRetention);
    public ControlUIAccumulateSpend? accumulateSpend => Window<ControlUIAccumulateSpend>(AccumulateSpend);
    public ControlUILegendarySquadSelect? legendarySquadSelect => Window<ControlUILegendarySquadSelect>(LegendarySquadSelect);
    public ChooseItemRandomBox? chooseRandomBox => Window<ChooseItemRandomBox>(ShowChooseRandomBox);
    public ControlUIEventGrayGachaShop? grayGachaShop => Window<ControlUIEventGrayGachaShop>(EventGrayGachaShop);
    public ControlUILimitedEvent? limitedEvent => Window<ControlUILimitedEvent>(LimitedEvent);
    public ControlUIEventNoel? controlNoel => Window<ControlUIEventNoel>(NoelEvent);

    T? Window<T>(TypeWindowInMainMenu type) where T : MainMenuBasePanel => Navigator.GetPanelControl<T>(type);
}
