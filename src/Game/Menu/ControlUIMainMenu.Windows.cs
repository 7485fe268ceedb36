/*
 * Gives other code typed access to the menu's windows. Each property pairs a key of
 * TypeWindowInMainMenu with the class of the panel behind it and passes both to Window, which asks
 * Navigator. Nothing is stored here, so every read asks again. The result may be null, and the
 * callers in this class use ?. so that a missing window drops the request. PayInterruptedRun shows
 * how such a window is used: fill it first, then open it by its key through Navigator.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The windows that other code speaks to. Asking for one makes it, but doesn't open it.</summary>
public sealed partial class ControlUIMainMenu
{
    public ControlMapLevel? controlMapLevel => Window<ControlMapLevel>(MapSelect);
    public ControlUISKillUpPlayer? controlSkillUpdate => Window<ControlUISKillUpPlayer>(TypeWindowInMainMenu.Skill);
    public ControlUIUpdateChar? controlUpgradeEquipment => Window<ControlUIUpdateChar>(Update);
    public ControlUIMode? controlPanelMode => Window<ControlUIMode>(Mode);
    /// <summary>
    /// OpenPopupNotiNotEnoughGold reads this only when the player presses the button for packages,
    /// so the shop isn't made just to show that notice.
    /// </summary>
    public ControlUIShop? controlShop => Window<ControlUIShop>(Shop);
    public ControlUISkipBattle? controlUISkipBattle => Window<ControlUISkipBattle>(SkipBattlePVE);
    public RewardItemsRaid? rewardItemsRaid => Window<RewardItemsRaid>(RewardRaidMode);
    public ControlSocial? controlUILogin => Window<ControlSocial>(Login);
    public ControlUISetting? controlUISetting => Window<ControlUISetting>(Setting);
    public ControlPersonalRecord? controlPersonalRecord => Window<ControlPersonalRecord>(PersonalRecord);
    public ControlCostume? controlUICostum => Window<ControlCostume>(Costume);
    public ControlRequestMap? controlRequestMap => Window<ControlRequestMap>(MapRequest);
    public ControlUIBonusPVE? controlUIBonusVideo => Window<ControlUIBonusPVE>(BonusPVE);
    public ControlRequestServival? controlRequestServival => Window<ControlRequestServival>(Survival);
    public ControlRequestTrickMode? controlRequestTrickMode => Window<ControlRequestTrickMode>(TrickGame);
    public ControlUIFightData? fightDataView => Window<ControlUIFightData>(FightData);
    /// <summary>
    /// The key is written in full because the bare name would mean the class PopupInfoItem, not the
    /// enum member. PopupFullSlot below has the same clash.
    /// </summary>
    public PopupInfoItem? popupInfoItem => Window<PopupInfoItem>(TypeWindowInMainMenu.PopupInfoItem);
    public PanelEquipController? controlUIEquip => Window<PanelEquipController>(SkinEquip);
    public ControlUIPopupPercent? controlUIPopupPercent => Window<ControlUIPopupPercent>(PopupPercent);
    public ControlUIAccessories? controlAccessory => Window<ControlUIAccessories>(Accessories);
    public PopupInventoryController? popupInventoryController => Window<PopupInventoryController>(PopupInfoItemInventory);
    public PopupBuySlotInventoryController? popupBuySlotInventoryController => Window<PopupBuySlotInventoryController>(PopupBuySlotInventory);
    public PopupEnoughMaterialController? popupEnoughMaterial => Window<PopupEnoughMaterialController>(PopupEnoughMaterial);
    public PopupFullSlot? controlUiFullSlot => Window<PopupFullSlot>(TypeWindowInMainMenu.PopupFullSlot);
    public ControlUIOptain? controlUIOptain => Window<ControlUIOptain>(Optain);
    public ControlUINotificationCombine? controlNotificationCombine => Window<ControlUINotificationCombine>(NotificationCombine);
    /// <summary>
    /// Three windows share the class RewardItems, so only the key tells them apart. The message
    /// ReceiveItemData fills this one, not those for one or ten items.
    /// </summary>
    public RewardItems? rewardItems => Window<RewardItems>(ShowItems);
    public RewardItems? rewardOneItem => Window<RewardItems>(ShowOneItem);
    public RewardItems? rewardTenItems => Window<RewardItems>(ShowTenItems);
    public ControlUILuckyPrizeWheel? controlLuckyPrizeWheel => Window<ControlUILuckyPrizeWheel>(LuckyPrizeWheel);
    public ShowItemRandomBox? randomBoxItems => Window<ShowItemRandomBox>(ShowRandomBox);
    public ControlUIChooseItem? chooseItems => Window<ControlUIChooseItem>(ChooseItem);
    public ControlUIOpenChest? openChestOpenUI => Window<ControlUIOpenChest>(PopupOpenChest);
    public ControlUICharacterInfomation? characterInfo => Window<ControlUICharacterInfomation>(CharacterInfomation);
    public PanelQuestAchievement? controlUIQuestAchievement => Window<PanelQuestAchievement>(DailyQuestAchievement);
    public ControlUIInvestmentChoose? controlUIInvestmentChoose => Window<ControlUIInvestmentChoose>(InvestmentChoose);
    public ControlPetSupportDetail? controlPetSupportDetail => Window<ControlPetSupportDetail>(PetSupportDetail);
    public ControlUIPVPMode? controlUIArenaMode => Window<ControlUIPVPMode>(ArenaMode);
    public ControlUINamePVP? controlUiNamePVP => Window<ControlUINamePVP>(InputNamePVP);
    public ControlUIPVPMainMenu? controlUIPvpMainMenu => Window<ControlUIPVPMainMenu>(PVPMainMenu);
    public ControlUILeaderBoardRewardPVP? controlUILeaderboardRewardPVP => Window<ControlUILeaderBoardRewardPVP>(LeaderboardPVP);
    public ControlUIPVPReward? controlUIPvpReward => Window<ControlUIPVPReward>(RewardPVP);
    public ControlUILadder? controlUiLadder => Window<ControlUILadder>(Ladder);
    public ControlUILadderReward? controlUiLadderReward => Window<ControlUILadderReward>(LadderReward);
    /// <summary>
    /// The daily reward goes by the key Event, under which ControlUINotifications also ranks its
    /// dot.
    /// </summary>
    public ControlUIDailyReward? controlDailyReward => Window<ControlUIDailyReward>(Event);
    /// <summary>
    /// OpenByItself hands the rewards and the id of the gift that is due to this window through
    /// OpenOver.
    /// </summary>
    public ControlUIGiftRetention? controlUIGiftRetention => Window<ControlUIGiftRetention>(GiftRetention);
    public ControlUIAccumulateSpend? controlUIAccumulateSpend => Window<ControlUIAccumulateSpend>(AccumulateSpend);
    public ControlUIPackageInfo? controlPackageInfo => Window<ControlUIPackageInfo>(PackageInfo);
    public ControlUILegendarySquadSelect? legendarySquadSelect => Window<ControlUILegendarySquadSelect>(LegendarySquadSelect);
    /// <summary>
    /// Has another class and key than randomBoxItems above, which is the one that the message
    /// ShowInfoRandomBox fills.
    /// </summary>
    public ChooseItemRandomBox? chooseRandomBoxItems => Window<ChooseItemRandomBox>(ShowChooseRandomBox);
    public ControlUIEventGrayGachaShop? controlUIGrayGachaShop => Window<ControlUIEventGrayGachaShop>(EventGrayGachaShop);
    public ControlUILimitedEvent? controlUILimitedEvent => Window<ControlUILimitedEvent>(LimitedEvent);
    public ControlUIEventNoel? controlNoel => Window<ControlUIEventNoel>(NoelEvent);

    /// <summary>
    /// The way from key to panel for the properties above and for PayInterruptedRun. The compiler
    /// checks only that T is a panel, not that it fits the key, so a new pair has to be checked by
    /// hand. The property NewPlayerGift asks GetControllerUI instead, and so its countdown doesn't
    /// make a window just to write a label.
    /// </summary>
    T? Window<T>(TypeWindowInMainMenu type) where T : MainMenuBasePanel => Navigator.GetPanelControl<T>(type);
}
