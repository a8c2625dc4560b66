namespace Tovana.Contents.Math.MS406;

/// <summary>The triangle shows her three corners and her three sides.</summary>
public sealed class MS406_IntroStage : MeetStage
{
    protected override MeetLines Lines { get; } = new()
    {
        Steps = MS406_SoundKey.mm501_walk_2,
        Arrives = MS406_SoundKey.kr_ms406_na3_01,
        Hello = MS406_SoundKey.kr_ms406_fch2_01,
        TouchCorner = MS406_SoundKey.kr_ms406_na3_02,
        Corners = MS406_SoundKey.kr_ms406_fch2_02,
        TouchSide = MS406_SoundKey.kr_ms406_na3_03,
        Sides = MS406_SoundKey.kr_ms406_fch2_03,
        CountSides = MS406_SoundKey.kr_ms406_fch2_04,
        Ending = MS406_SoundKey.kr_ms406_na3_05,
        Goodbye = MS406_SoundKey.kr_ms406_fch2_05,
        NoCorner = MS406_SoundKey.NoCorner,
        NoSide = MS406_SoundKey.NoSide,
        FaceNoCorner = MS406_SoundKey.FaceNoCorner,
        FaceNoSide = MS406_SoundKey.FaceNoSide,
    };
}
