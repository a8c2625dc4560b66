namespace Tovana.Contents.Math.MS406;

/// <summary>Only triangles ride on this bus.</summary>
public sealed class MS406_CarStage : RideStage
{
    protected override RideLines Lines { get; } = new()
    {
        Arrives = MS406_SoundKey.kr_ms406_na3_09,
        Task = MS406_SoundKey.kr_ms406_na3_10,
        Leaves = MS406_SoundKey.AllAboard,
        Horn = MS406_SoundKey.mn608_11_horn,
    };

    protected override string ReasonFor(Node choice) => choice.Name == "circle" ? MS406_SoundKey.IsCircle : MS406_SoundKey.IsRectangle;
}
