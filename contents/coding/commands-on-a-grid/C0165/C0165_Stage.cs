namespace Tovana.Contents.Coding.C0165;

/// <summary>A young dinosaur goes as the child says. At its treat there is a photo for the album.</summary>
public sealed class C0165_Stage : CalmWalkStage
{
    private const float JoySeconds = 3, BounceSeconds = 0.55f, LookSeconds = 1;
    private const int Bounces = 6;

    public StampedPhoto outroShutter = null!;

    /// <summary>The key of what is said of the photo.</summary>
    public string clear = "";

    internal Treat treat = null!;

    private ParticleSystem _spineClear = null!;

    public C0165_Stage() => (moving, stumble, hintSound, falseStep, goalComesLast, asksLast) = (C0165_SoundKey.PawnMove, C0165_SoundKey.PawnFail, Coding_SoundKey.PlayButtonClick, 0.5f, true, true);

    protected override bool AsksEachTime => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        _spineClear = Node.Effect(treat.Effect, order: 60);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C0165_SoundKey.GoalParticle);
        Figure!.State.Set(0, treat.Doing, loop: true);
        pawn.Node.Position += new Vector3(0, treat.Lift * Cell, 0);
        goal.Get<SkeletonRenderer>()?.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(treat.Sound);
        _spineClear.PlayOnce(pawn.Node.Position);
        if (treat.IsEaten)
            goal.ScaleTo(0, JoySeconds);
        if (treat.Bounces)
            for (var i = 0; i < Bounces; i++)
                await goal.JumpTo(goal.Position + new Vector3(i % 2 == 0 ? Cell : -Cell, 0, 0), Cell / 2, BounceSeconds).Finished(Visit);
        else
            await Pause(JoySeconds);
        await outroShutter.Take(Visit);
        await Say(clear);
        await outroShutter.Stamp(Visit);
        await Pause(LookSeconds);
    }
}
