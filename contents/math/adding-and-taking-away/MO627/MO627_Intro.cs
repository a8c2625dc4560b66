using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MO627.Scripts;
using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MO627;

/// <summary>A flight over the wood, from Vezo to Bimo.</summary>
public sealed class MO627_Intro : StageBase
{
    private const float Near = 1080, Above = 2160;

    private static readonly Vector2 s_middle = new(0, 220);

    public static readonly Vector2 Start = Garden.OnWay(-1400, 1), End = Garden.OnWay(1400, 2);

    public SkeletonRenderer mini = null!, bimo = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Travel().Forget();
    }

    protected override void OnCreate()
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(Start + s_middle, camera.Node.Position.Z), Near);
    }

    private async Task Travel()
    {
        var camera = Game.Screen.MainCamera!;
        await Pause(1);
        await Say(MO627_SoundKey.kr_mo627_mn_01_1);
        bimo.State.Set(0, "greeting", loop: true);
        await camera.Tour([new(End + s_middle, Near, MO627_SoundKey.kr_mo627_na2_01, 3), new(default, Above, MO627_SoundKey.kr_mo627_na2_02)], Visit).OrThrow();
        CompleteStage();
    }
}
