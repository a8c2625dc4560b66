using System.Diagnostics;

namespace Tovana.Bench;

/// <summary>The program as a child has it, started anew and used from home to lectures and back: it measures itself.</summary>
internal static class RealProgram
{
    /// <summary>Whether it runs at all can be seen before it is published, too.</summary>
    private static string Program => Path.Combine(AppContext.BaseDirectory, Effort.IsBrief ? "../../Desktop/debug" : "program", "Tovana");

    /// <summary>Prints what it costs, in a window or without one. On a machine without a screen the window is on a virtual one.</summary>
    public static void Measure(bool inWindow, int lectures)
    {
        Console.WriteLine(inWindow ? "\nin a window" : "\nwithout a window");
        var hasScreen = !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is not null || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is not null;
        string[] command = [Program, "measure", $"{lectures}", $"{Effort.Times(20)}"];
        if (inWindow && !hasScreen)
            command = ["xvfb-run", "-a", "-s", "-screen 0 1280x720x24", .. command];
        var start = new ProcessStartInfo(command[0], command[1..]);
        if (!inWindow)
            start.Environment["SDL_VIDEODRIVER"] = "offscreen";
        // Nobody's children play here.
        var folder = Directory.CreateTempSubdirectory();
        start.Environment["XDG_DATA_HOME"] = folder.FullName;
        // What computers without loudspeakers complain about doesn't matter here.
        start.RedirectStandardError = true;
        // The first start only gets to know the family.
        for (var time = 0; time < 2; time++)
        {
            using var program = Process.Start(start)!;
            program.ErrorDataReceived += static (_, _) => { };
            program.BeginErrorReadLine();
            program.WaitForExit();
            if (program.ExitCode != 0)
                throw new InvalidOperationException($"The program ended with {program.ExitCode}.");
        }
        folder.Delete(recursive: true);
    }
}
