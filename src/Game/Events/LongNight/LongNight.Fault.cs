/*
 * Tests the tables of wheel, bank, presents and quests; the event's `Row` carries `Fault`, which
 * returns the first failure, or an empty text when all pass.
 */
namespace Game;

/// <summary>Checks what the pages need from the tables.</summary>
public static partial class LongNight
{
    static string Fault() =>
        Data.spinNoelEventData.Count != WinterWheel.Slots ? $"its wheel needs {WinterWheel.Slots} prizes"
        : !IsRising(Data.spinNoelEventData) ? "a prize of its wheel weighs less than nothing, or all of them nothing"
        : Data.bankNoelEventData.Exists(static band => band.exchangeRate <= 0) ? "its bank has a band without a rate"
        : Data.spendNoelEventData.Count == 0 ? "it has no presents"
        : Data.spendNoelEventData.DistinctBy(static step => step.id).Count() < Data.spendNoelEventData.Count ? "two presents have the same id"
        : Data.listNoelEventQuest.listQuest.Count == 0 ? "it has no lights"
        : "";

    /// <summary>
    /// Rates are running sums, so a negative weight shows as a fall: weights 5, -2, 3 give 5, 3, 6
    /// and fail, while 5, 0, 3 give 5, 5, 8 and pass.
    /// </summary>
    static bool IsRising(List<EventSpinNoel> prizes) =>
        prizes[0].rate >= 0 && prizes[^1].rate > 0 && prizes.Zip(prizes.Skip(1)).All(static pair => pair.First.rate <= pair.Second.rate);
}
