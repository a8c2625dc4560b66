using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>A plain window of the system with one sentence, for when the app can't open its own.</summary>
internal static partial class SystemMessage
{
    private const string Title = "Tovana";
    private const uint Warning = 0x30;

    /// <summary>What desktops on Linux have for it, each with what stands before the sentence.</summary>
    private static readonly (string Program, string[] Before)[] s_programs = [("zenity", ["--warning", "--text"]), ("kdialog", ["--sorry"]), ("xmessage", ["-center"])];

    /// <summary>Ends when somebody has read it.</summary>
    public static void Show(string sentence)
    {
        Console.Error.WriteLine(sentence);
        if (OperatingSystem.IsWindows())
            ShowBox(0, sentence, Title, Warning);
        else if (!ShowWithLibrary(sentence))
            _ = Array.Exists(s_programs, program => Run(program.Program, [.. program.Before, sentence]));
    }

    private static unsafe bool ShowWithLibrary(string sentence)
    {
        try
        {
            return SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, Title, sentence, null);
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    private static bool Run(string program, string[] words)
    {
        try
        {
            using var box = Process.Start(program, words);
            box.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowBox(nint owner, string text, string title, uint kind);
}
