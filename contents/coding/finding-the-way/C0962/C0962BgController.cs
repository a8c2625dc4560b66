namespace Tovana.Contents.Coding.C0962;

/// <summary>A road without an end. It passes by as fast as the car drives, with a stretch of mud and two puddles that come again and again.</summary>
public sealed class C0962BgController : Component
{
    /// <summary>The length of each of its two parts.</summary>
    public const float PartLength = 2400;

    private const float Length = 2 * PartLength;

    public Panorama land = null!;

    /// <summary>Two parts with all that stands beside them.</summary>
    public Node[] bgObjects = [];

    /// <summary>From where to where the mud goes, and where the puddles are, from the middle of the first part.</summary>
    public (float Start, float End) dirt;
    public float[] waterHoles = [];

    /// <summary>In units a second.</summary>
    public float Speed { get; set; }

    public bool IsPaused { get; set; } = true;

    public float Way { get; private set; }

    /// <summary>Whether there is mud at this place, seen from the middle of the screen.</summary>
    public bool IsDirt(float x) => RoadAt(x) is var place && place > dirt.Start && place < dirt.End;

    /// <summary>Whether a puddle has come past this place with the last step.</summary>
    public bool IsPassed(float x, float step) => waterHoles.Any(hole => RoadAt(x) is var place && place >= hole && place < hole + step);

    /// <summary>Moves everything, and tells how far.</summary>
    public float GoOn()
    {
        var step = IsPaused ? 0 : Speed * Game.Clock.Step;
        Way += step;
        land.Way = Way;
        for (var i = 0; i < bgObjects.Length; i++)
            bgObjects[i].LocalPosition = new(Wrap((i * PartLength) - Way + PartLength) - PartLength, 0, 0);
        return step;
    }

    private static float Wrap(float place) => place - (Length * MathF.Floor(place / Length));

    private float RoadAt(float x) => Wrap(Way + x + PartLength) - PartLength;
}
