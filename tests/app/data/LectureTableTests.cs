using EditorTool.ProjectManage;

namespace Tovana.App.Tests.Data;

/// <summary>Lectures that are started by their codes alone, from the table that comes with the app.</summary>
public sealed class LectureTableTests : GameTests
{
    public LectureTableTests() : base(OwnContent())
    {
        new Node("table").Add<LectureBasicDataContainer>(static container => container.table = new()
        {
            dataList = [new() { lectureCode = "MM527", name = "Snails" }, new() { lectureCode = "MM528", resourceCode = "MM527" }],
        });
    }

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

    [Fact]
    public void TwoVersionsOfATableAreToldApartRowByRow()
    {
        static List<LectureBasicData> Table(string rows) => [.. rows.Split(' ').Select(static row => new LectureBasicData { lectureCode = row[..1], name = row[1..] })];

        var (before, after) = (Table("A1 B1 C1"), Table("D1 C2 A1"));
        var changes = new DataListDiffer<LectureBasicData>().GenerateDiffInfo(before, after);
        Assert.Equal(["D", "B"], [.. changes.added, .. changes.removed]);
        Assert.Equal([(before[2], after[1])], changes.updated);
        Assert.False(new DataListDiffer<LectureBasicData>().GenerateDiffInfo(before, Table("C1 B1 A1")).IsChanged);
    }
}
