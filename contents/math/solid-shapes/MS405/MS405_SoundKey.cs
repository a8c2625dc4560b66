namespace Tovana.Contents.Math.MS405.Scripts;

public static partial class MS405_SoundKey
{
    /// <summary>What is said of a thing that is found to be one of these, for the first time or again.</summary>
    public static string Found(ToyKind kind, bool isFirst) => (kind, isFirst) switch
    {
        (ToyKind.Ball, true) => kr_ms405_na3_04,
        (ToyKind.Box, true) => kr_ms405_na3_05,
        (ToyKind.Can, true) => kr_ms405_na3_06,
        (ToyKind.Ball, _) => AnotherBall,
        (ToyKind.Box, _) => AnotherBox,
        _ => AnotherCan,
    };

    /// <summary>What a toy does on a slope, as it lies there.</summary>
    public static string OnSlope(SolidPose toy) => (toy.Solid.Name, toy.IsRound) switch
    {
        ("ball", _) => BallRolls,
        (_, true) => CanRolls,
        ("cylinder", _) => StandingCanStays,
        _ => BoxStaysHere,
    };
}
