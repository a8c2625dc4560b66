/*
 * Writes a build record into the game's own data folder, loads it through BuildRecordInfoManager
 * and compares profile, content version and number of groups. Loading must succeed even without a
 * usable record.
 */
namespace Tovana.App.Tests.Data;

/// <summary>How the app learns what it was built for.</summary>
public sealed class BuildRecordTests() : GameTests(OwnContent())
{
    /// <summary>
    /// The first record names Develop as its latest mode, yet the release part decides. A profile
    /// in other letter case, a missing release, broken JSON and no file all give None, -1 and no
    /// groups.
    /// </summary>
    [Theory]
    [InlineData("""{"latestBuildMode":"Develop","release":{"addressableProfile":"CDN","versionInfo":{"contentVersion":"7"},"localBundleGroupNames":["MN401"]},"develop":{"addressableProfile":"Develop"}}""", "CDN", "7", 1)]
    [InlineData("""{"release":{"addressableProfile":"cdn"}}""", "None", "-1", 0)]
    [InlineData("""{"develop":{"addressableProfile":"CDN"}}""", "None", "-1", 0)]
    [InlineData("""{"release":""", "None", "-1", 0)]
    [InlineData(null, "None", "-1", 0)]
    public void OnlyTheRecordOfTheReleaseCounts(string? record, string profile, string version, int groups)
    {
        if (record is not null)
            File.WriteAllText(Path.Combine(Game.Files.DataFolder, "buildRecord.json"), record);
        BuildRecordInfoManager.Initialize();
        var build = BuildRecordInfoManager.Instance;
        var load = build.LoadBuildRecordAsync();
        Assert.True(Game.StepUntil(() => load.IsCompletedSuccessfully));
        Assert.Equal((profile, version, groups), ($"{build.GetAddressableProfile()}", build.GetVersionInfo().contentVersion, build.GetIncludedGroupNames().Count));
    }
}
