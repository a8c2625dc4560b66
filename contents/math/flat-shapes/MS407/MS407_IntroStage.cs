namespace Tovana.Contents.Math.MS407;

/// <summary>The rectangle wakes up, and shows his four corners and his four sides.</summary>
public sealed class MS407_IntroStage : MeetStage
{
    protected override MeetLines Lines { get; } = new()
    {
        Steps = MS407_SoundKey.c0162_04_boing,
        Arrives = MS407_SoundKey.kr_ms407_na3_01,
        Hello = MS407_SoundKey.kr_ms407_mch_01,
        TouchCorner = MS407_SoundKey.kr_ms407_na3_02,
        Corners = MS407_SoundKey.kr_ms407_mch_02,
        TouchSide = MS407_SoundKey.kr_ms407_na3_03,
        Sides = MS407_SoundKey.kr_ms407_mch_03,
        CountSides = MS407_SoundKey.kr_ms407_mch_04,
        Ending = MS407_SoundKey.kr_ms407_na3_05,
        Goodbye = MS407_SoundKey.kr_ms407_mch_05_1,
    };

    /// <summary>Wherever the child touches him, he shows what was asked for.</summary>
    protected override bool IsAllRight => true;

    protected override float DarkenSeconds => 0.6f;

    protected override float RestSeconds => 0.6f;

    protected override float EndSeconds => 0.8f;

    protected override bool BlinksTogether => false;
}
