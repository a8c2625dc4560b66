namespace Tovana.Common.Utils;

/// <summary>Lets the lecture that plays keep something of its own for each child.</summary>
public static class SaveUtils
{
    public static void SaveInLecture<T>(T? data)
    {
        if (data is not null && Lecture is { } code)
            FileUtil.SaveFile(Json.Write(data), code, code, ".json", Kid);
    }

    /// <summary>Nothing when this child has not kept anything in this lecture.</summary>
    public static T? LoadFromLecture<T>() => Lecture is { } code ? FileUtil.LoadJsonData<T>(code, $"{code}.json", Kid) : default;

    // A scene that was opened without a lecture has nothing to keep.
    private static string? Lecture => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode;

    private static string Kid => GameDataManager.Instance.GetKidId.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
