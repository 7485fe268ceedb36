namespace Game;

/// <summary>What guests ask for.</summary>
public static partial class UtilityGame
{
    public static string PassAllStages => Text("pass_all_stages");
    public static string PassAllStage => Text("pass_all_stage");
    public static string PlayGameViral => Text("play_game_viral");

    public static string LeftForYou(int number) => Format(Text("ev_limited_sale_left"), number);
    public static string ComeOnDays(int days) => Format(Text("event_login_task"), days);
    public static string PassStageToUnlock(int map, int stage, string difficulty) => Format(Text("pass_stage_to_unlock"), map, stage, difficulty);
    public static string StayMinutes(int minutes) => Format(Text("event_viral_task"), minutes);
    public static string WinTimes(int wins) => Format(Text("event_ladder_wins"), wins);
    public static string WinOnLadder(int wins) => Format(Text("event_ladder_task"), wins);
}
