using System.Text.Json;

namespace Tovana.Common.Utils;

/// <summary>Lets the lecture that plays keep something of its own for each child, and see what the child has made in others.</summary>
public static class SaveUtils
{
    /// <param name="file">Its name, like "E1662_Data.json"; that of the lecture, unless it is given.</param>
    public static void SaveInLecture<T>(T? data, string? file = null)
    {
        if (data is not null && Lecture is { } code)
            FileUtil.SaveFile(Json.Write(data), code, file ?? OwnFile(code), "", Kid);
    }

    /// <summary>
    /// Nothing when this child has not kept anything there, or nothing that can still be read: that is set aside. What another program keeps for itself
    /// stays as it is, and is there at the next visit.
    /// </summary>
    /// <param name="code">The lecture that has kept it, like "MM644"; the one that plays, unless it is named.</param>
    /// <param name="file">The name under which it was kept, if it was given one.</param>
    public static T? LoadFromLecture<T>(string? code = null, string? file = null)
    {
        // Whoever looks at a film alone is no child.
        if (GameDataManager.Current is null || (code ?? Lecture) is not { } lecture)
            return default;
        file ??= OwnFile(lecture);
        var (files, path) = (Game.Current.Files, $"{Kid}/{lecture}/{file}");
        files.SetUnknown(path, false);
        try
        {
            return FileUtil.LoadJsonData<T>(lecture, file, Kid);
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            FWDebug.LogWarning($"[SaveUtils] What was kept in {lecture} can't be read: {error.Message}");
            if (error is JsonException)
                files.Move(path, $"{path}.damaged");
            else
                files.SetUnknown(path, true);
            return default;
        }
    }

    private static string OwnFile(string code) => $"{code}.json";

    // A scene that was opened without a lecture has nothing to keep.
    private static string? Lecture => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode;

    /// <summary>The child that plays.</summary>
    public static string Kid => GameDataManager.Instance.GetKidId.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
