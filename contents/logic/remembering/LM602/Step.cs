namespace Tovana.Contents.Logic.LM602;

/// <summary>A part of somebody's way.</summary>
public delegate Task Step(LM602_Cha who, CancellationToken token);

/// <summary>What one can do on the way. Doors are counted from the left, beginning with 0.</summary>
public static class Way
{
    public static Step Worry { get; } = static (who, token) => who.Worry(token);

    public static Step Stumble { get; } = static (who, token) => who.Stumble(token);

    /// <summary>To some place on the other side, to a new one each time.</summary>
    public static Step Wander { get; } = static (who, token) => who.Wander(token);

    /// <summary>Out of the picture, to the right.</summary>
    public static Step Leave { get; } = Go(1250, -450);

    public static Step Go(float x, float y) => (who, token) => who.Walk(new(x, y), token);

    public static Step Visit(int door) => (who, token) => who.Visit(door, token);

    public static Step Enter(int door) => (who, token) => who.Enter(door, token);
}
