namespace Tovana.Stock;

/// <summary>What each gait looks and sounds like, and how fast it is.</summary>
internal static class Gaits
{
    /// <summary>Soft, since somebody may speak meanwhile.</summary>
    public const float Volume = 0.3f;

    /// <summary>The animation.</summary>
    public static string Name(this Gait gait) => gait switch
    {
        Gait.Run => "run",
        Gait.Fly => "fly",
        Gait.Swim => "swim",
        _ => "walk",
    };

    /// <summary>Units in a second.</summary>
    public static float Pace(this Gait gait) => gait switch
    {
        Gait.Run or Gait.Fly => 520,
        Gait.Swim => 380,
        _ => 340,
    };

    /// <summary>The effect that is heard all the way, or null: things and cars have no feet.</summary>
    public static string? SoundOf(this SkeletonData figure, Gait gait) => gait switch
    {
        Gait.Fly => "wings",
        Gait.Swim => "swim",
        _ => figure.Bones.Exists(static bone => bone.Name.StartsWith("foot", StringComparison.Ordinal) || bone.Name.StartsWith("front", StringComparison.Ordinal)) ? "footstep" : null,
    };
}
