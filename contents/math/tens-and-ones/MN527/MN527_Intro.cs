namespace Tovana.Contents.Math.MN527;

/// <summary>A flight over the maze.</summary>
public sealed class MN527_Intro : StageBase
{
    /// <summary>To the way in, and from there to the way out. The hedges pass slowly, so that the screen doesn't flicker.</summary>
    private const float WaySeconds = 3, FlightSeconds = 4;

    public static readonly Vector2 Start = new(-1400, 1000), End = new(1400, -1000);

    /// <summary>The flag at the way out.</summary>
    public Node goal = null!;

    protected override async Task Run()
    {
        var camera = Game.Screen.MainCamera!;
        await Pause(1);
        await Task.WhenAll(camera.GoTo(new(Start, 1080, Seconds: WaySeconds)).Finished(Visit), Say(MN527_SoundKey.kr_mn527_ch_fe_03));
        await Task.WhenAll(camera.GoTo(new(End, 1080, Seconds: FlightSeconds)).Finished(Visit), Say(MN527_SoundKey.kr_mn527_ch_fe_04));
        await Task.WhenAll(Say(MN527_SoundKey.kr_mn527_na2_01), ShowGoal());
        await camera.GoTo(new(default, 2160, Seconds: 2)).Finished(Visit);
        await Pause(1);
        CompleteStage();
    }

    private async Task ShowGoal()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.ls413_01_blinkblink);
        goal.Pulse(1.3f, 0.65f, times: 4);
        await Pause(2.7f);
    }
}
