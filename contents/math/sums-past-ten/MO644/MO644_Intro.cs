using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MO644.Scripts;
using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MO644;

/// <summary>A flight over the garden, from the girl to the door that the witch closes.</summary>
public sealed class MO644_Intro : StageBase
{
    private const float Near = 1080, Above = 2160;

    private static readonly Vector2 s_middle = new(0, 220);

    public static readonly Vector2 Start = Garden.OnWay(-1400, 1), End = Garden.OnWay(1400, 2);

    public SkeletonRenderer hero = null!, witch = null!, door = null!;

    /// <summary>The magic on the door.</summary>
    public ParticleSystem effect = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Travel().Forget();
    }

    protected override void OnCreate()
    {
        door.State.Set(0, "opened", loop: true);
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(Start + s_middle, camera.Node.Position.Z), Near);
    }

    private async Task Travel()
    {
        var camera = Game.Screen.MainCamera!;
        await Pause(1);
        await Say(MO644_SoundKey.kr_mo644_ch_fe_02);
        await camera.Tour([new(End + s_middle, Near, Seconds: 2.5f)], Visit).OrThrow();
        await witch.Walk(End + new Vector2(900, 0), MO644_SoundKey.mo440_03_footstepsingle, Visit);
        witch.State.Set(0, "correct", loop: true);
        SoundLoader.PlaySfxFromKey(MO644_SoundKey.mo405_02_dooropen);
        door.State.Set(0, "close");
        effect.PlayOnce(door.Node.Position + new Vector3(0, 450, 0));
        await Pause(0.8f);
        await Say(MO644_SoundKey.kr_mo644_ch_fe_03);
        await camera.Tour([new(default, Above, MO644_SoundKey.Rule)], Visit).OrThrow();
        CompleteStage();
    }
}
