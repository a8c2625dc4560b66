using System.Text.Json;

namespace Tovana.Common.Utils;

/// <summary>Lets the lecture that plays keep something of its own for each child, and see what the child has made in others.</summary>
public static class SaveUtils
{
    public static void SaveInLecture<T>(T? data)
    {
        if (data is not null && Lecture is { } code)
            FileUtil.SaveFile(Json.Write(data), code, code, ".json", Kid);
    }

    /// <summary>Nothing when this child has not kept anything there, or nothing that can still be read: that is set aside.</summary>
    /// <param name="code">The lecture that has kept it, like "MM644"; the one that plays, unless it is named.</param>
    public static T? LoadFromLecture<T>(string? code = null)
    {
        code ??= Lecture;
        if (code is null)
            return default;
        try
        {
            return FileUtil.LoadJsonData<T>(code, $"{code}.json", Kid);
        }
        catch (JsonException error)
        {
            FWDebug.LogWarning($"[SaveUtils] What was kept in {code} can't be read: {error.Message}");
            var file = $"{Kid}/{code}/{code}.json";
            Game.Current.Files.Move(file, $"{file}.damaged");
            return default;
        }
    }

    // A scene that was opened without a lecture has nothing to keep.
    private static string? Lecture => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode;

    /// <summary>The child that plays.</summary>
    public static string Kid => GameDataManager.Instance.GetKidId.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
