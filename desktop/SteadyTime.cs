using System.Runtime.InteropServices;

namespace Tovana.Desktop;

/// <summary>Goes on while the computer sleeps, whatever somebody sets its clock to.</summary>
internal static partial class SteadyTime
{
    /// <summary>The numbers by which Linux and macOS know such a clock. What .NET counts there sleeps, too.</summary>
    private const int OnLinux = 7, OnMac = 6;

    public static TimeSpan Now => !OperatingSystem.IsWindows() && Read(OperatingSystem.IsMacOS() ? OnMac : OnLinux, out var time) == 0
        ? TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromMicroseconds(time.Nanoseconds / 1000)
        : TimeSpan.FromMilliseconds(Environment.TickCount64);

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Moment time);

    private readonly record struct Moment(nint Seconds, nint Nanoseconds);
}
