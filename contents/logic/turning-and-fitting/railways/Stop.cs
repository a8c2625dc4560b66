namespace Tovana.Contents.Logic.Railways;

/// <summary>A place of a journey in which a rail is missing.</summary>
/// <param name="At">Where it lies, in backdrops to the right and up.</param>
/// <param name="Before">The rails that come before the gap, up to <see cref="JourneyScene.Gap"/>; all others lie level.</param>
/// <param name="After">Those that come after it.</param>
/// <param name="Height">How high the gap begins.</param>
/// <param name="AnswerIndex">Where the missing rail lies.</param>
public sealed record Stop(Backdrop Where, Vector2 At, RailKind Missing, RailKind[] Wrong, int AnswerIndex, string Hi, string Question, string Smile)
{
    public RailKind[] Before { get; init; } = [];
    public RailKind[] After { get; init; } = [];
    public float Height { get; init; } = 40;
    public string Arrival { get; init; } = "";
}
