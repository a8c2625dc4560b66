using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Tovana.Desktop.Tests;

/// <summary>
/// Another program, which opens each file of a folder that is new or has changed for a moment, as scanners and cloud folders do. It lets everybody read,
/// write and delete meanwhile, and still Windows puts nothing in the place of what it has open. It is this test program, started once more.
/// </summary>
internal sealed class Scanner(string folder) : IDisposable
{
    private const string FolderVariable = "TOVANA_TESTS_SCAN";
    private const int ShortestLook = 50, LongestLook = 500, LongestLife = 300_000;

    private readonly Process _process = Process.Start(
        new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, typeof(Scanner).Assembly.GetName().Name! + (OperatingSystem.IsWindows() ? ".exe" : ""))) { Environment = { [FolderVariable] = folder } })!;

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    [ModuleInitializer]
    internal static void Scan()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder)
            return;
        var (seen, open, random, life) = (new Dictionary<string, DateTime>(), new List<(FileStream File, long End)>(), new GameRandom(1), Stopwatch.StartNew());
        while (life.ElapsedMilliseconds < LongestLife)
        {
            foreach (var look in open.FindAll(look => look.End <= life.ElapsedMilliseconds))
            {
                look.File.Dispose();
                open.Remove(look);
            }
            try
            {
                foreach (var file in new DirectoryInfo(folder).GetFiles("*", SearchOption.AllDirectories).Where(file => seen.GetValueOrDefault(file.FullName) != file.LastWriteTimeUtc))
                {
                    open.Add((new(file.FullName, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete), life.ElapsedMilliseconds + random.Range(ShortestLook, LongestLook)));
                    seen[file.FullName] = file.LastWriteTimeUtc;
                }
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // It was replaced just now, and will be seen again.
            }
            SpinWait.SpinUntil(static () => false, 2);
        }
        Environment.Exit(0);
    }
}
