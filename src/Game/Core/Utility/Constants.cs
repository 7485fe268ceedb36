namespace Game;

/// <summary>The game's toolbox: constants, keys, settings, texts and small operations that every feature shares.</summary>
public static partial class UtilityGame
{
    public const int MAX_HERO_LEVEL = 499;
    public const int MAX_ENEMY_LEVEL = 100;
    public const int MAX_EQUIPMENT_LEVEL = 499;
    public const int MAX_SKILL_LEVEL = 10;

    public const int MAX_HERO = 6;
    public const int MAX_HERO_ID = MAX_HERO - 1;
    public const int MAX_NUMBER_SLOT = 12;
    public const int MAX_SKILL = 20;

    public const int MAX_STAMINA = 100;
    public const int MAX_STAMINA_REVIVE = 1;
    public const int STAMINA_RAID = 10;

    public const int MAX_MAP_IN_CAMPAIGN = 6;
    public const int MAX_STAGE_IN_MAP = 15;
    public const int MAX_STAGE_ID = MAX_STAGE_IN_MAP - 1;

    /// <summary>With more coins lying around, gold drops as a single one.</summary>
    public const int MAX_COIN_IN_MAP = 75;

    public const int MAX_REWARD_VIDEO_LUCKY_WHEEL = 5;

    /// <summary>Gems that win streaks in the arena give in one week.</summary>
    public const int MAX_SOUL_STREAK_WEEK = 5000;
    public const int RATE_GOLD_TO_EVENT_COIN = 100;

    /// <summary>Both the pet and the accessory that calls it.</summary>
    public const int SUMMONER_ID = 9999;
    /// <summary>The most of one kind that a bag holds in one place.</summary>
    public const int limitSlotInventory2 = 999;

    public const int TURN_RAID_FREE = 2;
    public const int FreeTurnRaid = TURN_RAID_FREE;
    public const int ROUNDSKIPTRICKMODE = 10;

    public const float MULTI_HEALTH_PVP = 5;

    /// <summary>How preferences keep a yes or no.</summary>
    public const int TRUE = 1, FALSE = 0;
}
