namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets a director show several things, one after the other.</summary>
/// <param name="onAwait">Comes after each of them, and gets its place in the list; the next one waits for it.</param>
public sealed class AtoZDirector(Director director, Func<int, Task>? onAwait = null)
{
    private int _currIndex;

    /// <summary>How many have been shown.</summary>
    public int GetCurrentIndex() => _currIndex;

    public async Task DirectAsync(IReadOnlyList<Node> things, CancellationToken token = default)
    {
        for (_currIndex = 0; _currIndex < things.Count; _currIndex++)
        {
            await director.DirectAsync(things[_currIndex], token);
            if (onAwait is not null)
                await onAwait(_currIndex);
        }
    }
}
