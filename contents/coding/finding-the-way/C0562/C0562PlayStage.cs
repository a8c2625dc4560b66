namespace Tovana.Contents.Coding.C0562;

/// <summary>The child builds a path to a fairy's house. She comes out, and both leave for the party; after the last one the child is thanked.</summary>
public sealed class C0562PlayStage : MakePathPlayStage
{
    private const float GlitterSeconds = 1, ExitSeconds = 3, BehindSeconds = 0.1f, TakeHandSeconds = 0.45f, HandInHandSeconds = 1.5f, HandInHand = 74;

    /// <summary>The keys of what the two say to each other.</summary>
    public (string Pawn, string Fairy) greeting;

    /// <summary>The points of the curve on which they leave, seen from the house.</summary>
    public IReadOnlyList<Vector2> exit = [];

    /// <summary>Whether they go hand in hand, and not one after the other.</summary>
    public bool holdsHands;

    /// <summary>Looks on from the corner, and is excited with the child.</summary>
    public SkeletonRenderer mini = null!;

    private ParticleSystem _glitter = null!;

    private C0562PawnController Dodu => (C0562PawnController)pawn;
    private C0562GoalObjectController House => (C0562GoalObjectController)goal;

    protected override float TrayStays => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        _glitter = Node.Effect(Particles.Clear);
        Dodu.SetsOff += () => mini.State.Set(0, "curious", loop: true);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562PawnArriveAtGoal);
        // Nothing else moves when somebody knocks.
        await Pause(TraySeconds);
        await Dodu.StartMeetGoalFairyAsync(House.PawnKnockAnchorPosition, House.PawnMeetingAnchorPosition, Visit);
        await House.StartOutroAsync(Visit);
        await Talk(pawn.figure!, greeting.Pawn);
        await Talk(House.fairy, greeting.Fairy);
        SoundLoader.PlaySfxFromKey(Path_SoundKey.GoalParticle);
        _glitter.PlayOnce(Vector3.Lerp(pawn.Node.Position, House.fairy.Node.Position, 0.5f) + new Vector3(0, 70, 0));
        await Pause(GlitterSeconds);
        await Leave();
        if (!IsLastRoad)
            return;
        _glitter.PlayOnce(new(0, 100, 0));
        await Pause(GlitterSeconds);
        await Dodu.StartLectureOutroAsync(default, Visit);
    }

    protected override Task Retreat()
    {
        mini.State.Set(0, "idle", loop: true);
        return base.Retreat();
    }

    private async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562PawnAndFairyExit1St);
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562PawnAndFairyExit2Nd);
        Dodu.trailParticle.Play();
        var fairy = House.fairy;
        if (holdsHands)
        {
            fairy.Node.MoveTo(pawn.Node.Position + new Vector3(HandInHand, 0, 0), TakeHandSeconds);
            (pawn.figure!.Skeleton.ScaleX, fairy.Skeleton.ScaleX) = (1, -1);
            pawn.figure.State.PlayOnce("give");
            fairy.State.PlayOnce("give");
            await Pause(HandInHandSeconds);
            mini.State.PlayOnce("clear");
            await Task.WhenAll(Follow(pawn.figure!, "fly"), Follow(fairy, "fly"));
        }
        else
        {
            var pawnLeaves = Follow(pawn.figure!, "run");
            await Pause(BehindSeconds);
            mini.State.PlayOnce("clear");
            await Task.WhenAll(pawnLeaves, Follow(fairy, "fly"));
        }
        Dodu.trailParticle.Stop();
    }

    private Task Follow(SkeletonRenderer friend, string gait)
    {
        var start = friend.Node.Position;
        friend.State.Set(0, gait, loop: true);
        friend.Skeleton.ScaleX = MathF.Sign(exit[^1].X);
        return friend.Node.MoveAlong(Route.Smooth([.. exit.Select(point => start + new Vector3(point, 0))]), ExitSeconds).Ease(Ease.InQuad).Finished(Visit);
    }

    private async Task Talk(SkeletonRenderer friend, string line)
    {
        friend.State.Set(0, "talk", loop: true);
        await Say(line);
        friend.State.Set(0, "idle", loop: true);
    }
}
