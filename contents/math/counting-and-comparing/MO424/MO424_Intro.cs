using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>A flight over the castle, from one friend to the other.</summary>
public sealed class MO424_Intro : StageBase
{
    public static readonly Vector2 Start = new(-1400, 1000), End = new(1400, -1000);

    public SkeletonRenderer hero = null!, bimo = null!;

    protected override async Task Run()
    {
        bimo.State.Set(0, "greeting", loop: true);
        var camera = Game.Screen.MainCamera!;
        await camera.Tour([new(End, 1080, MO424_SoundKey.kr_mo424_bi_01_1, 2), new(default, 2160)], Visit);
        // From far away one still sees where he is.
        bimo.Node.Pulse(1.5f, 0.6f, times: 4);
        await camera.Tour([new(Start, 1080, MO424_SoundKey.kr_mo424_pc_01_2)], Visit);
        hero.State.Set(0, "correct", loop: true);
        await Say(MO424_SoundKey.kr_mo424_na2_01);
        CompleteStage();
    }

    protected override void OnCreate() => Game.Screen.MainCamera!.Size = 2160;
}
