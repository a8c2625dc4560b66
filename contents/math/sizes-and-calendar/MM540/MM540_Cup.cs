namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>A glass below a tap.</summary>
public sealed class MM540_Cup : Component
{
    public const float Height = 350;

    private const float TapAbove = 110;

    public MeasuringGlass glass = null!;

    /// <summary>Who stands by it.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>On which side it stands.</summary>
    public Arrow arrow;

    /// <summary>How full it gets, from 0 to 1.</summary>
    public float level;

    public Color drink;

    /// <summary>Juice runs out of the tap until the glass is as full as it shall be.</summary>
    public Task Fill(float seconds, CancellationToken token) => glass.Fill(level, drink, seconds, token, TapAbove);
}
