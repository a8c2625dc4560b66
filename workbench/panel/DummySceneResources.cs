using System.Globalization;

namespace Tovana.SchoolDebug.Panel;

/// <summary>A sample list of what scenes need, for whoever tries the app without its own: 85 lectures and three sample scenes, all of them local.</summary>
public static class DummySceneResources
{
    private const string NeedsSound = "소리 재생이 필요한 콘텐츠입니다";

    /// <summary>Lectures, each with the number of its videos.</summary>
    private const string Lectures = """
        MN609 1 MO401 1 MO404 1 MN607 1 LS601 1 MO680 3
        MM412 4 LM605 4 E0161 7 E0162 9 E0163 7 E0261 11 E0262 10 E0263 10 MM480 1
        MO405 1 MO480 1 MN444 1 MO640 1 MN615 1 MN445 1 E0361 12 E0362 4 E0363 8 E0561 8 E0562 5 E0563 10
        E0461 7 E0462 3 E0463 7 E0961 12 E0962 8 E0963 10 SE405 1 E0661 12 E0662 4 E0663 17 E0761 6 E0762 4 E0763 11 E0861 7 E0862 5 E0863 15 MO681 2
        SE417 1 E1261 10 E1262 4 E1263 14 E1161 10 E1162 8 E1163 8 SE418 1 E1061 7 E1062 7 E1063 8
        E1461 6 E1462 5 E1463 7 MS402 1 E1561 7 E1562 16 E1563 8 E1661 11 E1662 17 E1663 8 MS404 1 E1361 16 E1362 6 E1363 12 E1761 7 E1762 5 E1763 8 MS401 1 MS601 1 MS403 1 MS405 1
        E1861 8 E1862 3 E1863 8 E2061 13 E2062 3 E2063 11 E1961 7 E1962 8 E1963 11
        """;

    public static IReadOnlyList<SceneResourceDataInfo> All { get; } =
    [
        Make("TT401", "MO680_MOV1", "MO680_MOV2", "LS601_MOV0"),
        Make("TT402", "MO681_MOV0", "MO681_MOV1"),
        Make("TT402_1", "MO681_MOV0", "MO681_MOV1"),
        .. Lectures.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Chunk(2).Select(static lecture =>
            Make(lecture[0], [.. Enumerable.Range(0, int.Parse(lecture[1], CultureInfo.InvariantCulture)).Select(video => $"{lecture[0]}_MOV{video}")])),
    ];

    /// <summary>Lets the app know them, too; its own list stays for all other scenes.</summary>
    public static void Use() => GameDataManager.Instance.SetDummySceneResourceDataInfo(Json.Write(All));

    private static SceneResourceDataInfo Make(string key, params string[] videos) => new()
    {
        resourceKey = key,
        dataPathType = SceneResourceDataPathType.Local,
        videoNames = videos,
        loadingTitle = key == "TT401" ? NeedsSound : null,
    };
}
