/*
 * Looks up lectures by code in a table that a node holds, with a build record deciding which
 * content is here. The constructor puts up the table. The test writes the record, loads it, and
 * only then searches.
 */
using EditorTool.ProjectManage;

namespace Tovana.App.Tests.Data;

/// <summary>Lectures that are started by their codes alone, from the table that comes with the app.</summary>
public sealed class LectureTableTests : GameTests
{
    public LectureTableTests() : base(OwnContent())
    {
        // MM527 names no resource and uses its own code, while MM528 uses the scene of MM527.
        new Node("table").Add<LectureBasicDataContainer>(static container => container.table = new()
        {
            dataList = [new() { lectureCode = "MM527", name = "Snails" }, new() { lectureCode = "MM528", resourceCode = "MM527" }],
        });
    }

    /// <summary>
    /// With None the table alone decides, and letter case counts. With Develop a lecture also needs
    /// its local group, which only MM528 has.
    /// </summary>
    [Theory]
    [InlineData("None", "MM527", "MM527")]
    [InlineData("None", "MM528", "MM527")]
    [InlineData("None", "mm527", null)]
    [InlineData("None", "MM529", null)]
    [InlineData("Develop", "MM527", null)]
    [InlineData("Develop", "MM528", "MM527")]
    public void ALectureIsFoundByItsCodeWhenItsContentIsHere(string profile, string code, string? scene)
    {
        File.WriteAllText(Path.Combine(Game.Files.DataFolder, "buildRecord.json"), Json.Write(new TotalBuildRecord { release = new() { addressableProfile = profile, localBundleGroupNames = ["math_mm528"] } }));
        BuildRecordInfoManager.Initialize();
        var load = BuildRecordInfoManager.Instance.LoadBuildRecordAsync();
        Assert.True(Game.StepUntil(() => load.IsCompletedSuccessfully));
        Assert.Equal(scene, PlayModeLectureBasicDataManager.FindSceneDataInfo(code)?.resourceCode);
    }
}
