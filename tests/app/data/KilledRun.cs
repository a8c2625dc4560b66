using System.Diagnostics;
using System.Globalization;

namespace Tovana.App.Tests.Data;

/// <summary>Runs this test program once more, to save into a folder until it is killed. It says each number that it has saved.</summary>
internal static class KilledRun
{
    private const string FolderVariable = "TOVANA_TESTS_SAVE_INTO";
    private const int LongestLife = 30;

    /// <summary>In a program that was started for it this saves number after number; in others it does nothing.</summary>
    /// <param name="open">Opens the folder, and gives the first number and what saves one.</param>
    public static void Save(Func<string, (int First, Action<int> Save)> open)
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder)
            return;
        var (number, save) = open(folder);
        for (var life = Stopwatch.StartNew(); life.Elapsed.TotalSeconds < LongestLife; number++)
        {
            save(number);
            Console.WriteLine(number);
        }
        Environment.Exit(0);
    }

    /// <summary>Kills such a program so many seconds after its first word, and gives the last number that it said.</summary>
    public static int Kill(string folder, float seconds)
    {
        var program = Path.Combine(AppContext.BaseDirectory, typeof(KilledRun).Assembly.GetName().Name! + (OperatingSystem.IsWindows() ? ".exe" : ""));
        using var process = Process.Start(new ProcessStartInfo(program) { RedirectStandardOutput = true, Environment = { [FolderVariable] = folder } })!;
        var last = process.StandardOutput.ReadLine();
        SpinWait.SpinUntil(static () => false, TimeSpan.FromSeconds(seconds));
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            last = line;
        return int.Parse(last!, CultureInfo.InvariantCulture);
    }
}
