namespace Tovana.Contents.Coding.C0164;

/// <summary>The child tells an armoured dinosaur what to do. Meanwhile it can carry the others about, turn them round, and let trains pass.</summary>
public sealed class C0164_Stage : ProgrammingPlayStage, IShowsOnCard
{
    private const float MoveDistance = 320, WalkSeconds = 2;

    /// <summary>Small ones that turn round when they are tapped.</summary>
    public IReadOnlyList<CarriedFriend> clickableObjects = [];

    /// <summary>What the blocks say. Behind the last two the child chooses one of the first five.</summary>
    public enum C0164CommandType
    {
        MoveLeft,
        MoveRight,
        TailRotate,
        TailWave,
        TailWhip,
        Stomp,
        Armor,
        Moves,
        Tails,
    }

    Node IShowsOnCard.OnCard => clickableObjects[^1].Node;

    protected override bool ReportsBlocks => false;

    /// <summary>The blocks lie close together here.</summary>
    protected override float SizeAtWork => 1.1f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (i, friend) in clickableObjects.Index())
            WhenTouched(friend.Node, _ =>
            {
                friend.figure.Skeleton.ScaleX *= -1;
                SoundLoader.PlaySfxFromKey(i == 0 ? C0164_SoundKey.TurnYellow : C0164_SoundKey.TurnGreen);
            });
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var command = (C0164CommandType)((block as Drisso_PlavoCommandBlock)?.ChosenCommand ?? block.Command);
        await (command switch
        {
            C0164CommandType.MoveLeft => Walk(block, EDirection.Left, run),
            C0164CommandType.MoveRight => Walk(block, EDirection.Right, run),
            C0164CommandType.TailRotate => Act(block, "tailswing", 2, C0164_SoundKey.PawnTail1, run),
            C0164CommandType.TailWave => Act(block, "tailwave", 2, C0164_SoundKey.PawnTail3, run),
            C0164CommandType.TailWhip => Act(block, "tailwhip", 2, C0164_SoundKey.PawnTail2, run),
            C0164CommandType.Stomp => Act(block, "stomp", 1, C0164_SoundKey.PawnStomp, run),
            _ => Act(block, "shield", 1, C0164_SoundKey.PawnShield2, run),
        });
        return true;
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        pawn.PlayAnimation(pawn.animRefStart, loop: true);
    }

    private Task Walk(PlavoCommandBlock block, EDirection direction, CancellationToken run)
    {
        pawn.Go(direction, MoveDistance, WalkSeconds);
        SoundLoader.PlaySfxFromKey(C0164_SoundKey.PawnWalk);
        return EnterCommandBlock(block, WalkSeconds, run);
    }

    private Task Act(PlavoCommandBlock block, string movement, int times, string sound, CancellationToken run)
    {
        pawn.PlayAnimation(movement, loop: true);
        SoundLoader.PlaySfxFromKey(sound);
        return EnterCommandBlock(block, pawn.figure.Skeleton.Data.FindAnimation(movement)!.Length * times, run);
    }
}
