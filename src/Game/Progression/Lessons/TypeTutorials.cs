namespace Game;

/// <summary>The names of steps for analytics. Steps without one aren't told.</summary>
public enum TypeTutorials
{
    NONE, TUT_START, TUT_MM_FIRST_GAME, TUT_MM_UPGRADE_ITEM, TUT_MM_SHOP, TUT_MM_SKIP_BATTLE, TUT_MM_UPGRADE_SKILL, TUT_MM_CLICK_ADS,
    TUT_MM_ACHIEVEMENT, TUT_MM_DAILY_QUEST, TUT_MM_ACCESSORY, TUT_MM_ACCESSORY_CRAFT, TUT_MM_ACCESSORY_INVENTORY, TUT_MM_ACCESSORY_EQUIP,
    TUT_MM_ACCESSORY_COMBINE, TUT_STAGE1_WINGAME,
}

/// <summary>The way in which a finger is drawn instead of tapping.</summary>
public enum DragOutType { None, Left, Right }
