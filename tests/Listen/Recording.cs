/// <param name="Busy">The share of the time in which the mixer turned everything down.</param>
/// <param name="Calmest">The least factor by which it did.</param>
sealed record Recording(string Name, short[] Samples, float Busy, float Calmest);
