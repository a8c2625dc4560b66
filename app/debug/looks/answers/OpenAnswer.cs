namespace Tovana.SchoolDebug.Looks;

/// <summary>Something that a child might answer now.</summary>
/// <param name="Does">What it does: "touches", "carries the apple to".</param>
/// <param name="Whom">And with whom or what it does that.</param>
/// <param name="Beside">Whom the right thing is brought to, though its place is elsewhere; null for a wrong answer.</param>
internal sealed record OpenAnswer(string Does, string Whom, Func<Task> Make, string? Beside = null)
{
    /// <summary>Whether it may only be refused: there is something to tell when it counts as right.</summary>
    public bool IsRefused { get; init; }
}
