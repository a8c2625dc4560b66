namespace Tovana.Engine;

/// <summary>What came with the program and isn't code: pictures, voices, models.</summary>
public static class Installed
{
    /// <summary>Where it lies on this computer.</summary>
    public static string Folder { get; } = FolderOf(AppContext.BaseDirectory);

    /// <summary>Beside the program. Only an app for macOS keeps both apart, as that system asks for.</summary>
    internal static string FolderOf(string program)
    {
        var apart = Path.GetFullPath(Path.Combine(program, "..", "Resources"));
        return Path.GetFileName(Path.TrimEndingDirectorySeparator(program)) == "MacOS" && Directory.Exists(apart) ? apart + Path.DirectorySeparatorChar : program;
    }
}
