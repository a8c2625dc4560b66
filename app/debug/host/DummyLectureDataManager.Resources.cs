using System.Globalization;

namespace TovanaExamples.Dummy.API;

/// <content>What the scenes of the sample lectures need.</content>
public sealed partial class DummyLectureDataManager
{
    private const string VideoSheet = "Videos.samples";

    private readonly List<SceneResourceDataInfo> _sceneResourceData = [];

    /// <summary>Fills the list: three test scenes, then every lecture that plays videos.</summary>
    public void AddDummySceneResourceDataInfo()
    {
        Add("TT401", ["MO680_MOV1", "MO680_MOV2", "LS601_MOV0"], "소리 재생이 필요한 콘텐츠입니다");
        Add("TT402", ["MO681_MOV0", "MO681_MOV1"]);
        Add("TT402_1", ["MO681_MOV0", "MO681_MOV1"]);
        foreach (var entry in TextSheet.Read(VideoSheet).SelectMany(static cells => cells).Select(static cell => cell.Split(' ')))
            Add(entry[0], [.. Enumerable.Range(0, int.Parse(entry[1], CultureInfo.InvariantCulture)).Select(i => $"{entry[0]}_MOV{i}")]);
    }

    /// <summary>The list as a JSON text.</summary>
    public string GetDummySceneResourceDataInfo() => Json.Write(_sceneResourceData);

    private void Add(string resourceKey, string[] videoNames, string? loadingTitle = null) => _sceneResourceData.Add(new()
    {
        resourceKey = resourceKey,
        dataPathType = SceneResourceDataPathType.Local,
        videoNames = videoNames,
        loadingTitle = loadingTitle,
    });
}
