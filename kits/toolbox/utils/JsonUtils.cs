using System.Text.Json;

namespace Tovana.Common.Utils;

/// <summary>Records in files of the app's data folder, by their whole paths or relative to it.</summary>
public static class JsonUtils
{
    /// <summary>Replaces the file as a whole; a failure is logged.</summary>
    public static void SaveJsonToFile<T>(string filePath, T jsonObject)
    {
        try
        {
            Game.Current.Files.Write(filePath, Json.Write(jsonObject));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Game.Current.Log.Exception(error, filePath);
        }
    }

    /// <summary>Null when there is no such file, or when it can't be read.</summary>
    public static T? LoadJsonFromFile<T>(string filePath)
    {
        try
        {
            return Json.Read<T>(Game.Current.Files.ReadText(filePath) ?? "");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            FWDebug.LogError($"LoadJsonFromFile Exception - {error}");
            return default;
        }
    }
}
