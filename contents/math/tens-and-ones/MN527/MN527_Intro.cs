using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MN527.Scripts;

namespace Tovana.Contents.Math.MN527;

/// <summary>A flight over the maze.</summary>
public sealed class MN527_Intro : StageBase
{
    private static readonly CameraStop[] s_stops =
    [
        new(new(-1400, 1000), 1080, MN527_SoundKey.kr_mn527_ch_fe_03, 2),
        new(new(1400, -1000), 1080, MN527_SoundKey.kr_mn527_ch_fe_04, 2),
        new(default, 2160, MN527_SoundKey.kr_mn527_na2_01, 2),
    ];

    protected override async Task Run()
    {
        await Game.Screen.MainCamera!.Tour(s_stops, Visit);
        CompleteStage();
    }
}
