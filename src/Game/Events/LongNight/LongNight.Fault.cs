namespace Game;

/// <summary>Checks what the pages need from the tables.</summary>
public static partial class LongNight
{
    static string Fault() =>
        Data.spinNoelEventData.Count != WinterWheel.Slots ? $"its wheel needs {WinterWheel.Slots} prizes"
        : !IsRising(Data.spinNoelEventData) ? "a prize of its wheel weighs less than nothing, or all of them nothing"
        : Data.bankNoelEventData.Count > TabBank.Bands || Data.bankNoelEventData.Exists(static band => band.exchangeRate <= 0)
            ? "its bank has more bands than it shows, or one without a rate"
        : Data.spendNoelEventData.Count is 0 or > TabAccumulateSpendEvent.Steps ? "it has no presents, or more than it shows"
        : Data.spendNoelEventData.DistinctBy(static step => step.id).Count() < Data.spendNoelEventData.Count ? "two presents have the same id"
        : Data.listNoelEventQuest.listQuest.Count != TabQuestEvent.Lights ? $"it needs {TabQuestEvent.Lights} lights a day"
        : "";

    static bool IsRising(List<EventSpinNoel> prizes) =>
        prizes[0].rate >= 0 && prizes[^1].rate > 0 && prizes.Zip(prizes.Skip(1)).All(static pair => pair.First.rate <= pair.Second.rate);
}
