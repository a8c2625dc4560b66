namespace Tovana.Contents.Coding.C0562;

/// <summary>Whoever brings the letters: goes to a door, knocks, and glitters on the way.</summary>
public sealed class C0562PawnController : MakePathBasePawnController
{
    private const float StepSeconds = 0.5f, KnockSeconds = 1.1f, ReappearSeconds = 0.5f, HideSeconds = 1, ClosingSeconds = 1;

    /// <summary>How large it is at the end of the lecture.</summary>
    public float lectureOutroScale = 1.3f;

    /// <summary>Stays behind it as long as it goes.</summary>
    public ParticleSystem trailParticle = null!;

    /// <summary>Told when it begins to walk along a road.</summary>
    public event Action? SetsOff;

    public override async Task Go(Walk walk, CancellationToken token)
    {
        SetsOff?.Invoke();
        // One hears it set off, and then only sees it go.
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.PawnWalk1St);
        trailParticle.Play();
        await base.Go(walk, token);
        trailParticle.Stop();
    }

    /// <summary>Whoever has letters to bring doesn't play.</summary>
    public override void React()
    {
    }

    /// <summary>Goes up to a door, knocks, and makes room for whoever comes out.</summary>
    public async Task StartMeetGoalFairyAsync(Vector2 knockPosition, Vector2 meetingPosition, CancellationToken token)
    {
        await figure!.Go(new(knockPosition, 0), Gait.Walk, token, StepSeconds, isHeard: false);
        Face(meetingPosition.X < knockPosition.X);
        figure!.State.Set(0, "drum", loop: true);
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562PawnKnock);
        await Wait.Seconds(KnockSeconds, token);
        // Steps back, and looks at the door.
        figure.State.Set(0, "walk", loop: true);
        await Node.MoveTo(meetingPosition, StepSeconds).Ease(Ease.Linear).Finished(token);
        figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Comes back to where all can see it, and thanks the child.</summary>
    public async Task StartLectureOutroAsync(Vector2 appearPosition, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562PawnReappearInLectureOutro);
        await Wait.Seconds(HideSeconds, token);
        Node.Position = new(appearPosition, 0);
        Face(toTheRight: true);
        trailParticle.Play();
        figure!.State.Set(0, "greeting", loop: true);
        await Node.ScaleTo(Node.LocalScale * lectureOutroScale, ReappearSeconds).Ease(Ease.OutBack).Finished(token);
        await SoundLoader.Say(C0562_SoundKey.NarLectureClear1St, token);
        figure.State.Set(0, "dance", loop: true);
        await Wait.Seconds(ClosingSeconds, token);
    }

    private void Face(bool toTheRight) => figure!.Skeleton.ScaleX = toTheRight ? 1 : -1;
}
