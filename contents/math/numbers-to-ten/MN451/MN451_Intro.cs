namespace Tovana.Contents.Math.MN451;

/// <summary>A walk over the fruit market.</summary>
public sealed class MN451_Intro : StageBase
{
    public CameraStop[] stops = [];

    /// <summary>The view still goes there when the first number comes.</summary>
    public CameraStop end;

    protected override async Task Run()
    {
        await Pause(1);
        await Say(MN451_SoundKey.kr_m_na_200_01);
        await Pause(1);
        foreach (var stop in stops)
        {
            // One hears what is there while the view goes on to it.
            var seconds = stop.Line is { } line ? SoundLoader.PlayFromKey(line) : 0;
            await Game.Screen.MainCamera!.GoTo(stop).Finished(Visit);
            await Pause(MathF.Max(1, seconds - stop.Seconds));
        }
        Game.Screen.MainCamera!.GoTo(end);
        await Pause(end.Seconds / 2);
        SoundLoader.PlaySfxFromKey(MN451_SoundKey.mn451_stagestart_06);
        CompleteStage();
    }
}
