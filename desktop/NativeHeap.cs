using System.Runtime.InteropServices;

namespace Tovana.Desktop;

/// <summary>The memory that libraries take for themselves, on computers whose C library lets one have a say in it.</summary>
internal static partial class NativeHeap
{
    private const int MostHeaps = -8, LeastOwnPiece = -3;

    /// <summary>
    /// Lets threads share it from the start. Otherwise each that ever speaks or draws keeps a part of its own, as large as its longest line:
    /// after some lectures that is more than all the rest.
    /// </summary>
    public static void Share()
    {
        Ask(static () => SetOption(MostHeaps, 1));
        // Pictures and the like get a piece of their own, which goes back to the computer whatever lies beside it.
        Ask(static () => SetOption(LeastOwnPiece, 256 << 10));
    }

    /// <summary>Gives back what was freed: it stays with the process otherwise, between the pieces that are still in use.</summary>
    public static void Trim() => Ask(static () => Trim(0));

    private static void Ask(Func<int> call)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            call();
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library does it by itself.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint kept);
}
