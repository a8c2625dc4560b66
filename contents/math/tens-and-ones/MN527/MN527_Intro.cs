namespace Tovana.Contents.Math.MN527;

/// <summary>A flight over the maze.</summary>
public sealed class MN527_Intro : StageBase
{
    public static readonly Vector2 Start = new(-1400, 1000), End = new(1400, -1000);

    private static readonly CameraStop[] s_stops =
    [
        new(Start, 1080, MN527_SoundKey.kr_mn527_ch_fe_03, 1.4f),
        new(End, 1080, MN527_SoundKey.kr_mn527_ch_fe_04, 4f),
        new(default, 2160, MN527_SoundKey.kr_mn527_na2_01, 2.5f),
    ];

    /// <summary>The flag at the way out.</summary>
    public Node goal = null!;

    protected override async Task Run()
    {
        goal.Pulse(1.3f, 0.8f, times: 8);
        await Game.Screen.MainCamera!.Tour(s_stops, Visit);
        CompleteStage();
    }
}
