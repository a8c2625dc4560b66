using System.Globalization;
using Tovana.Common.Script.Manager;

namespace Tovana.Desktop;

/// <summary>Whoever opens the program within its zip, or unpacks it onto a full disk, has only a part of what it needs.</summary>
internal static class Unpacking
{
    private static readonly string[] s_libraries = ["SDL3", "SkiaSharp", "HarfBuzzSharp", "onnxruntime"];

    /// <summary>They are unpacked in the order of their names: where the last ones are, the others are, too.</summary>
    private static readonly string[] s_stock = ["BalooBold.ttf", "pictures.index", "pictures.pack", "recordings", "sounds", "writing"];

    public static bool IsComplete
    {
        get
        {
            var files = Directory.GetFiles(AppContext.BaseDirectory);
            return Array.TrueForAll(s_libraries, name => Array.Exists(files, file => file.Contains($"{name}.", StringComparison.Ordinal)))
                && Array.TrueForAll(s_stock, static name => Path.Exists(Path.Combine(Installed.Folder, "stock", name)));
        }
    }

    /// <summary>What to do about it, in the language of this computer.</summary>
    public static string Advice => MainTexts.In((Locales.Nearest(Language, [.. Locales.All]) ?? Locales.English).Code)["UnpackFirst"];

    /// <summary>Where what the runtime knows of languages is missing, too, it doesn't name that of the computer.</summary>
    private static string Language => CultureInfo.CurrentUICulture.Name is { Length: > 0 } name ? name : Environment.GetEnvironmentVariable("LANG")?.Split('.')[0].Replace('_', '-') ?? "";
}
