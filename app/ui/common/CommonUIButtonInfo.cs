namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>Where a common button stands, measured from a point of the screen, and from where it comes in.</summary>
internal sealed record CommonUIButtonInfo(Picture Icon, Color Color, Vector2 Anchor, Vector2 Position, Vector2 StartMargin)
{
    /// <summary>Whether it grows in its place instead of sliding in.</summary>
    public bool Grows { get; init; }

    /// <summary>Whether a lecture must allow it before it can be pressed.</summary>
    public bool DefaultButtonDisabled { get; init; }
}
