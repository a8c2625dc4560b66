using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>What system libraries write between the app's own words where there is no sound card, or no window system of the newer kind.</summary>
internal static unsafe partial class Complaints
{
    /// <summary>Has to come before the window and the loudspeaker, which tell themselves what doesn't work.</summary>
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux())
            return;
        if (Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null && Environment.GetEnvironmentVariable("DISPLAY") is not null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        try
        {
            SetErrorHandler(&Ignore);
        }
        catch (DllNotFoundException)
        {
            // Who isn't there doesn't complain.
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);
}
