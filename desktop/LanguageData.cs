using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tovana.Desktop;

/// <summary>
/// What the runtime knows of languages and letters comes with Windows and macOS, but not with every Linux: there it lies beside the program, and the
/// runtime finds it because it is loaded already. By itself it would look in a list of folders, which a colon in a name tears apart.
/// </summary>
internal static class LanguageData
{
    /// <summary>Each needs the one before.</summary>
    private static readonly string[] s_libraries = ["libicudata", "libicuuc", "libicui18n"];

#pragma warning disable CA2255 // Whatever is done with a text needs it.
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Load()
    {
        if (!OperatingSystem.IsLinux())
            return;
        foreach (var library in s_libraries)
            if (Array.Find(Directory.GetFiles(AppContext.BaseDirectory), file => file.Contains(library, StringComparison.Ordinal)) is not { } file || !NativeLibrary.TryLoad(file, out _))
                // Then it does without, and can still say what is missing.
                AppContext.SetSwitch("System.Globalization.Invariant", true);
    }
}
