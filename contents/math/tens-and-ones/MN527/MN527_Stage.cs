using Tovana.Contents.Math.MN527.Scripts;
using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MN527;

/// <summary>A fork with two jewels: the bigger number shows the way.</summary>
public sealed class MN527_Stage : StageBase, IKnowsNextMoves
{
    private const float DownX = -200;

    public MN527_Jewel[] jewels = [];
    public SkeletonRenderer hero = null!;

    private MN527_Jewel Answer => jewels.MaxBy(static jewel => jewel.number)!;

    private MN527_Jewel Wrong => jewels.MinBy(static jewel => jewel.number)!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var jewel in jewels)
            WhenTapped(jewel.Node, () => Judge(jewel));
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Answer.Node)] : [];

    protected override void OnCreate()
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Screen.Height / 2);
    }

    private async Task Begin()
    {
        await Say(Index == 1 ? MN527_SoundKey.FirstFork : MN527_SoundKey.kr_mn527_ch_fe_05);
        OpenTurn();
    }

    private void Judge(MN527_Jewel jewel)
    {
        if (jewel == Answer)
        {
            GoOn().Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.c0361_12_blockfail);
        jewel.Node.Pulse(0.85f);
        hero.State.PlayOnce("wrong");
        MissAndHelp();
    }

    private async Task GoOn()
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MN527_SoundKey.mn607_07_marimba);
        hero.State.Set(0, "correct", loop: true);
        Answer.Node.Pulse(1.25f);
        await Pause(SpokenNumber.Say(Answer.number));
        await Say(MN527_SoundKey.kr_mn527_na2_02);
        Wrong.Node.Pulse(1.1f);
        await Pause(SpokenNumber.Say(Wrong.number) + 0.3f);
        Wrong.Node.ExFadeActive(false, 0.5f);
        var goal = Answer.Node.LocalPosition;
        await Walk(new(Answer.arrow == MN527_Jewel.Arrow.DOWN ? DownX : goal.X - 150, hero.Node.LocalPosition.Y));
        if (Answer.arrow == MN527_Jewel.Arrow.DOWN)
            await Walk(new(DownX, goal.Y + 60));
        Answer.Node.ExFadeActive(false, 0.3f);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(Answer.Node.Position);
        hero.State.Set(0, "correct", loop: true);
        await Say(MN527_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }

    private Task Walk(Vector2 to) => hero.Walk(to, MN527_SoundKey.lm403_01_walking_crop, Visit);
}
