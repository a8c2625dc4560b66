/*
 * Shows how far several threads have come with their lines, written under one lock so that outputs
 * don't mix.
 */
namespace Tovana.Build;

/// <summary>A bar that fills; where nobody watches, each line is told once.</summary>
internal sealed class Progress(int all)
{
    private const int Width = 40, Longest = 60;

    private readonly Lock _one = new();

    /// <summary>
    /// The caller counts done before the lock is taken, so a smaller number can follow a larger
    /// one.
    /// </summary>
    public void Show(int done, Line line)
    {
        var said = $"{line.Speaker}: {(line.Text.Length > Longest ? line.Text[..Longest] + "…" : line.Text)}";
        lock (_one)
        {
            if (Console.IsOutputRedirected)
                Console.WriteLine($"{done}/{all}  {said}");
            else
                Console.Write($"\r\e[K[{new string('#', done * Width / all).PadRight(Width, '.')}] {done}/{all}  {said}{(done == all ? "\n" : "")}");
        }
    }
}
