/*
 * Builds the captions for wheels, golden chests and their events: each member fetches a text by
 * its key, and those that take a number or a prize format it in, so the translated text needs a
 * place for it.
 */
namespace Game;

/// <summary>What stands at the wheels.</summary>
public static partial class UtilityGame
{
    public static string WheelCoinsDaily => Text("wheel_coins_daily");
    public static string WheelCoinsOnce => Text("wheel_coins_once");
    public static string LostKeysOnce => Text("lost_keys_once");

    /// <summary>
    /// The text receives the converted amount as its first argument and the localized name as its
    /// second.
    /// </summary>
    public static string AmountOf(Item prize) =>
        Format(Text("amount_of"), ConvertKMT(prize.value), ResourcesUtil.GetNameLocalizeFromType(prize.type, prize.id));

    public static string TurnLuckyWheel(int times) => Format(Text("wheel_event_task"), times);
    public static string TurnRoyalWheel(int times) => Format(Text("super_wheel_event_task"), times);
    public static string OpenGoldenChests(int number) => Format(Text("almighty_key_event_task"), number);
    public static string TurnsToPrize(int turns) => Format(Text("wheel_turns_left"), turns);
    public static string WheelLuck(int luck) => Format(Text("wheel_luck"), luck);
    public static string MorePrizes(int left) => Format(Text("wheel_refresh_free"), left);
}
