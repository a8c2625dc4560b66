using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;

namespace Tovana.Stock;

/// <summary>
/// The library that runs models reports to its maker over the network, with a number by which a computer is known again, unless it is told not
/// to. What children do here is nobody's business.
/// </summary>
public static partial class Discretion
{
    private const string Forbidden = "ORT_DISABLE_TELEMETRY", Yes = "1";

    /// <summary>Among the temporary files: a second number.</summary>
    private const string Session = ".ses";

    /// <summary>Where the library keeps the first one, and what it still wants to send.</summary>
    private static readonly string s_notes = Path.Combine("Microsoft", "DeveloperTools", ".onnxruntime");

    /// <summary>Takes away what earlier versions of the app let it write on this computer.</summary>
    public static void CleanUp()
    {
        var place = Path.Combine(Caches, s_notes);
        try
        {
            if (!Directory.Exists(place))
                return;
            File.Delete(Path.Combine(Path.GetTempPath(), Session));
            Directory.Delete(place, recursive: true);
            // The folders around it were made for it, too, unless somebody else keeps something there.
            while ((place = Path.GetDirectoryName(place)!) != Caches && !Directory.EnumerateFileSystemEntries(place).Any())
                Directory.Delete(place);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The next start tries again.
        }
    }

    /// <summary>Has to come before the library's first use.</summary>
    internal static void Demand()
    {
        Environment.SetEnvironmentVariable(Forbidden, Yes);
        // Elsewhere libraries don't see what .NET sets.
        if (!OperatingSystem.IsWindows())
            SetVariable(Forbidden, Yes, replaces: 1);
        OrtEnv.Instance().DisableTelemetryEvents();
    }

    private static string Caches => OperatingSystem.IsLinux()
        ? Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } folder ? folder : Path.Combine(FolderOf(Environment.SpecialFolder.UserProfile), ".cache")
        : FolderOf(Environment.SpecialFolder.LocalApplicationData);

    private static string FolderOf(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replaces);
}
