namespace Tovana.Modules.Dots;

/// <summary>What dots to join look like.</summary>
/// <param name="Size">How large a dot is, with its halo.</param>
/// <param name="Reach">How large the area is that a finger has to touch.</param>
/// <param name="Width">That of a line.</param>
public sealed record DotBoardLook(float Size, float Reach, float Width, int Order)
{
    public Color Dot { get; init; } = Color.White;
    /// <summary>That of a line while the finger still draws; afterwards it is like all others.</summary>
    public Color Fresh { get; init; } = Color.White;

    public Color Line { get; init; } = Color.Rgb(0xF9FF2F);
    public Color Wrong { get; init; } = Color.Rgb(0xFF6B6B);
}
