/*
 * Feeds a theory one row for each hero id from 0 to MAX_HERO - 1; plain numbers, so discovery can
 * list them beforehand.
 */
using System.Reflection;
using Xunit.Sdk;
using Xunit.v3;

/// <summary>Runs a test once with each hero's id.</summary>
sealed class EachHeroAttribute : DataAttribute
{
    public override ValueTask<IReadOnlyCollection<ITheoryDataRow>> GetData(MethodInfo testMethod, DisposalTracker disposalTracker) =>
        new([.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => new TheoryDataRow<int>(hero))]);

    public override bool SupportsDiscoveryEnumeration() => true;
}
