using System.Runtime.InteropServices;

namespace Tovana.Desktop;

/// <summary>
/// Windows tells only windows, by no signal, that somebody logs out or shuts down, and ends the program as soon as its window has heard it.
/// </summary>
internal sealed partial class SessionEnd
{
    /// <summary>What a window answers with, and the message that the session ends.</summary>
    private const int Answers = -4, Ending = 0x16;

    // As long as there is a window somebody has to hold this.
    private readonly Procedure _hear;
    private readonly nint _before;
    private readonly Action _ended;

    /// <param name="window">What Windows knows it by.</param>
    /// <param name="ended">Told between two frames; it has to save whatever isn't saved yet.</param>
    public SessionEnd(nint window, Action ended)
    {
        (_hear, _ended) = (Hear, ended);
        _before = SetWindowLongPtr(window, Answers, Marshal.GetFunctionPointerForDelegate(_hear));
    }

    private delegate nint Procedure(nint window, uint message, nint first, nint second);

    private nint Hear(nint window, uint message, nint first, nint second)
    {
        // It is also told when the end was called off.
        if (message == Ending && first != 0)
            _ended();
        return CallWindowProc(_before, window, message, first, second);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint before, nint window, uint message, nint first, nint second);
}
