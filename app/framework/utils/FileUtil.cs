namespace Tovana.Common.Utils;

/// <summary>
/// Saves and reads files in the app's data folder, in a folder for each child where a child's id is given. A file is always replaced
/// as a whole, and no name leads out of the folder.
/// </summary>
public static class FileUtil
{
    private static readonly string[] s_units = ["B", "KB", "MB", "GB", "TB", "PB", "EB"];

    private static FileStore Files => Game.Current.Files;

    /// <summary>Gives the file's full path, also when there is no room for it yet.</summary>
    public static string SaveFile(byte[] bytes, string saveFolder, string fileName, string extension, string userID = "")
    {
        var file = FileOf(saveFolder, fileName + extension, userID);
        // Some lectures save at each step. A disk takes its time, so what is there already isn't written anew.
        if (!Files.IsUnknown(file) && !Files.Holds(file, bytes))
            Files.Write(file, bytes, isKept: true);
        return Files.PathOf(file);
    }

    public static string SaveFile(string text, string saveFolder, string fileName, string extension, string userID = "") =>
        SaveFile(StringToByte(text), saveFolder, fileName, extension, userID);

    /// <summary>Null when there is no such file.</summary>
    public static string? ReadAllText(string loadFolder, string fileName, string userID = "") => Files.ReadText(FileOf(loadFolder, fileName, userID));

    public static T? LoadJsonData<T>(string loadFolder, string fileName, string userID = "") =>
        ReadAllText(loadFolder, fileName, userID) is { Length: > 0 } text ? Json.Read<T>(text) : default;

    /// <summary>A record that came with the app; null when there is none that can be read.</summary>
    public static async Task<T?> LoadFromJsonFileInStreamingAsset<T>(string filePath)
    {
        try
        {
            return Json.Read<T>(await ObservableWebRequest.Get(filePath).FirstAsync());
        }
        catch (Exception error) when (error is UnityWebRequestErrorException or System.Text.Json.JsonException)
        {
            Game.Current.Log.Warning($"Exception - {error}");
            return default;
        }
    }

    public static void DeleteFile(string deleteFolder, string fileName, string userID = "") => Files.Delete(FileOf(deleteFolder, fileName, userID));

    public static bool FileExists(string file) => Files.Exists(file);

    /// <summary>Copies the files of a folder, and the folders in it when that is wanted. A file that is there already is an error, and stays.</summary>
    public static void CopyDirectory(string sourceDir, string destinationDir, bool recursive)
    {
        var source = new DirectoryInfo(Files.PathOf(sourceDir));
        // Listed before anything is copied: the new folder may lie within the old one.
        var (files, folders) = (source.GetFiles(), source.GetDirectories());
        Directory.CreateDirectory(Files.PathOf(destinationDir));
        foreach (var file in files)
            file.CopyTo(Files.PathOf($"{destinationDir}/{file.Name}"));
        if (recursive)
            foreach (var folder in folders)
                CopyDirectory($"{sourceDir}/{folder.Name}", $"{destinationDir}/{folder.Name}", recursive);
    }

    /// <summary>A size that people read: "1.5 MB".</summary>
    public static string ToHumanReadableFileSize(long bytes, int decimalNumber)
    {
        var (size, unit) = ((float)bytes, 0);
        for (; size >= 1024; unit++)
            size /= 1024;
        return $"{size.ToString($"f{decimalNumber}", System.Globalization.CultureInfo.CurrentCulture)} {s_units[unit]}";
    }

    public static byte[] StringToByte(string text) => System.Text.Encoding.UTF8.GetBytes(text);

    public static string ByteToString(byte[] bytes) => System.Text.Encoding.UTF8.GetString(bytes);

    private static string FileOf(string folder, string fileName, string userID) =>
        string.IsNullOrEmpty(userID) ? $"{folder}/{fileName}" : $"{userID}/{folder}/{fileName}";
}
