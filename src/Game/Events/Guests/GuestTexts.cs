/*
 * Builds the sentences for tasks, rules and buttons of the events. Fixed sentences are looked up
 * by key; those with numbers or names are looked up and then filled by Format. The order of the
 * arguments therefore has to suit the placeholders in the texts, and changing it means changing
 * the texts as well.
 */
namespace Game;

/// <summary>What guests ask for.</summary>
public static partial class UtilityGame
{
    public static string PassAllStages => Text("pass_all_stages");
    public static string PassAllStage => Text("pass_all_stage");
    public static string AllPots => Text("event_dynamic_pots");
    public static string WholeQuilt => Text("event_puzzle_whole");
    public static string PlayGameViral => Text("play_game_viral");

    public static string ErrandOf(int left, int points) => Format(Text("challenge_of_the_day"), left, points);
    public static string EventPoints(int points) => Format(Text("event_points"), points);

    public static string QuiltRule => Text("event_puzzle_rule");
    public static string QuiltPlace(int place) => Format(Text("event_puzzle_congrat_top10"), place);

    public static string SoupCooks => Text("dynamic_warning_do_all_mission");
    public static string WholeMeal => Text("event_dynamic_all");

    /// <summary>
    /// The lands are put in as they come, so the caller passes words ready to be read, not a text
    /// key. The same goes for the thing in SpendThings.
    /// </summary>
    public static string BeatMonsters(long number, string lands) => Format(Text("ev_dynamic_killcreeps"), number, lands);
    public static string SpendThings(long number, string thing) => Format(Text("event7d_spend_resources_des"), number, thing);
    /// <summary>
    /// Here the modes are a text key, and are looked up before they go into the sentence.
    /// </summary>
    public static string PlayModes(string modes, long times) => Format(Text("event7d_play_game_des"), Text(modes), times);
    public static string WatchVideos(long number) => Format(Text("event7d_watch_ads_des"), number);
    /// <summary>
    /// The deed is the end of the key, so a new deed needs a text of its own under that name. How
    /// many numbers to pass depends on that text.
    /// </summary>
    public static string PointsFor(string deed, params object[] numbers) => Format(Text("event_amazing_rule_" + deed), numbers);
    public static string WalkBegins(int level) => Format(Text("event_level_up_begins"), level);
    public static string WalkTo(int level) => Format(Text("event_level_up_task"), level);
    /// <summary>Who has put work into a thing is told so before it goes.</summary>
    public static string AskToSwap(int level)
    {
        // From this level on, the warning says the word for the maximum instead of a number.
        const int highest = 10;
        var question = Text("exchange_item_ask");
        // Level 0 gives the bare question. Level 7 adds a second line with 7, and level 10 adds
        // the line with the word for the maximum.
        return level < 1 ? question : $"{question}\n{Format(Text("have_item_high"), level < highest ? level : Text("max"))}";
    }

    /// <summary>
    /// The hero's name is looked up by number: hero 3 is found under hero_name_3.
    /// </summary>
    public static string ChallengeNeeds(int hero, int level) => Format(Text("challenge_need_character"), Text($"hero_name_{hero}"), level);
    /// <summary>
    /// The price is joined on here and isn't part of the text, so the translation needs no
    /// placeholder for it.
    /// </summary>
    public static string FightFor(int stamina) => $"{Text("to_fight")}  {Amount(TypeResourcesValue.Stamina, stamina)}";
    public static string ReplayFor(int stamina) => $"{Text("replay")}  {Amount(TypeResourcesValue.Stamina, stamina)}";
    public static string LeftForYou(int number) => Format(Text("ev_limited_sale_left"), number);
    public static string ComeOnDays(int days) => Format(Text("event_login_task"), days);
    public static string PassStageToUnlock(int map, int stage, string difficulty) => Format(Text("pass_stage_to_unlock"), map, stage, difficulty);
    public static string StayMinutes(int minutes) => Format(Text("event_viral_task"), minutes);
    /// <summary>
    /// LadderWeek reads this key and the next one directly, so a change to their placeholders has
    /// to be made there too.
    /// </summary>
    public static string WinTimes(int wins) => Format(Text("event_ladder_wins"), wins);
    public static string WinOnLadder(int wins) => Format(Text("event_ladder_task"), wins);
}
