namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>Others are first. When they have finished, the child lets the one go who has waited.</summary>
public abstract class SE404_StageAni : StageBase, IKnowsNextMoves
{
    private const float Swelling = 1.1f, GiftSize = 100;

    private ParticleSystem _stars = null!;

    /// <summary>Who waits.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>Who is there, too, but has no turn now, and the key of what that one says to a touch.</summary>
    public (SkeletonRenderer Friend, string Line)[] others = [];

    /// <summary>What somebody can have now: whoever carries it to a friend means that one, just as with a touch.</summary>
    protected virtual IReadOnlyList<Node> Gifts => [];

    /// <summary>The key of the line that asks for the touch.</summary>
    protected abstract string Call { get; }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(hero.Node)] : [];

    protected override async Task Run()
    {
        await OthersFirst();
        foreach (var gift in Gifts)
        {
            gift.Area(new(GiftSize));
            gift.Add<LoosePiece>();
        }
        GiveTask(Call);
    }

    protected override void OnCreate()
    {
        _stars = Node.Effect(Particles.Stars, order: 90);
        Offer(hero, Go);
        foreach (var (friend, line) in others)
            Offer(friend, () => Refuse(friend, line));
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token, [hero.Node], Swelling);
        await Hint(token);
    }

    /// <summary>What lies before somebody, and belongs to that one.</summary>
    protected virtual Node[] Before(SkeletonRenderer friend) => [];

    /// <summary>What the others do meanwhile.</summary>
    protected abstract Task OthersFirst();

    /// <summary>What the one does who has waited.</summary>
    protected abstract Task HisTurn();

    /// <summary>Whoever has waited can be touched while another one still says that it has had its turn.</summary>
    protected override float SecondsAfterMistake => 0;

    private void Offer(SkeletonRenderer friend, Func<Task> answer)
    {
        var area = friend.LocalBounds;
        friend.Node.Area(new(area.Width, area.Height), new(0, area.Height / 2));
        foreach (var part in new[] { friend.Node }.Concat(Before(friend)))
            WhenTapped(part, () => answer().Forget());
        friend.Node.Add<DropPlace>(place =>
        {
            (place.Takes, place.Spot) = (_ => friend == hero, null);
            place.BelongsTo([friend.Node, .. Before(friend)]);
            place.Received += _ => answer().Forget();
        });
    }

    /// <summary>Somebody else was touched. That is no mistake: they only tell that they have had their turn.</summary>
    private async Task Refuse(SkeletonRenderer friend, string line)
    {
        CloseTurn();
        friend.State.PlayOnce("refusal");
        await Reply(() => Say(line));
        GiveTask(Call);
    }

    private async Task Go()
    {
        CloseTurn();
        // Somebody else may still say that it isn't their turn.
        SoundLoader.StopNarration();
        Hit();
        SoundLoader.PlaySfxFromKey(SE404_SoundKey.mn607_07_marimba);
        _stars.PlayOnce(hero.Node.ToWorld(new Vector3(0, hero.LocalBounds.Height / 2, 0)));
        hero.Feel(Mood.Glad);
        await HisTurn();
        CompleteStage();
    }
}
