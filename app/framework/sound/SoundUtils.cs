namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>How sound tables are called.</summary>
public static class SoundUtils
{
    public const string CommonSound = "CommonSound";
    public const string Intro = "Intro";

    private const string InvalidKey = "None";

    public static string MakeSoundTableName(string lectureCode, string localeCode = "") =>
        localeCode.Length == 0 ? $"{lectureCode}_SoundTable" : $"{lectureCode}_SoundTable_{localeCode}";

    public static string MakeSoundTableAddress(string lectureCode, string localeCode = "") =>
        $"{lectureCode}/{MakeSoundTableName(lectureCode, localeCode)}";

    public static string MakeCommonSoundTableAddress(string localeCode = "") => MakeSoundTableAddress(CommonSound, localeCode);

    public static bool IsValidSoundKey(string? soundKey) => !string.IsNullOrEmpty(soundKey) && soundKey != InvalidKey;

    public static bool IsSoundFile(string filePath) => Path.GetExtension(filePath).ToLowerInvariant() is ".wav" or ".mp3";

    /// <summary>Adds all sound files of a folder, and of those in it, by their names without an ending. Of two with one name the first one counts.</summary>
    public static void CollectSoundFilePath(string soundRootPath, IDictionary<string, string> refSoundPathInfos)
    {
        foreach (var file in Directory.EnumerateFiles(soundRootPath, "*", SearchOption.AllDirectories).Where(IsSoundFile).Order(StringComparer.Ordinal))
            refSoundPathInfos.TryAdd(Path.GetFileNameWithoutExtension(file), file);
    }
}
