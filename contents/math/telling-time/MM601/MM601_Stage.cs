namespace Tovana.Contents.Math.MM601;

/// <summary>A clock comes for a walk, sneezes off some of its parts, and the child puts them back.</summary>
public sealed class MM601_Stage : SequenceStage<ShareData>, IShowsOnCard
{
    private const float FarAway = 1350, InSight = 640, WalkSeconds = 3, FlySeconds = 0.9f, SettleSeconds = 0.2f, TurnSeconds = 3, NearSeconds = 1, LookSeconds = 0.9f, Middle = 130, Behind = 90, Small = 0.7f, Calling = 1.3f;

    public SkeletonRenderer clock = null!;
    public Node dial = null!;

    /// <summary>Where the lost parts come to lie.</summary>
    public Vector2[] tray = [];

    public string opening = "", sneeze = "", task = "", thanks = "";

    Node IShowsOnCard.OnCard => clock.Node;

    public MM601_Stage() => isOnlyCarried = true;

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var part in choices)
        {
            var piece = part.Get<LoosePiece>()!;
            piece.CameHome += () => piece.Node.Pulse(1.2f, 0.2f);
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM601_SoundKey.mo523_03_dragtouch);
            piece.Dropped += drop => TellWhereItGoes(part, drop);
        }
    }

    protected override async Task Appear()
    {
        choices.ForEach(static part => part.IsSwitchedOn = true);
        SoundLoader.PlayFromKey(opening);
        await Arrive();
        await Pause(1);
        clock.State.PlayOnce("surprise");
        await Say(sneeze);
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mm601_clockdrop_02);
        clock.Node.PunchScale(0.12f);
        foreach (var (part, at) in choices.Zip(tray))
        {
            part.SetParent(Node);
            part.JumpTo(at, 260, FlySeconds);
            part.TurnLocalTo(0, FlySeconds);
        }
        await Task.WhenAll(Pause(FlySeconds), Say(MM601_SoundKey.BlessYou));
        BeginTask(task);
    }

    /// <summary>Whoever waits sees clearly what lies there.</summary>
    protected override Task ShowWay(CancellationToken token) =>
        Missing.ToArray() is { Length: > 1 } parts ? new ScaleGuide(parts, Calling).Start(token) : base.ShowWay(token);

    /// <summary>The whole clock takes its first hands; whoever gives one to its belly, or to a number, hears why it glides on.</summary>
    private void TellWhereItGoes(Node part, Drop drop)
    {
        if (drop.IsRight && SneezedPart.IsHand(part.Name) && !IsInMiddle(part.Position) && !IsInMiddle(part.ExGetSeenMiddle()))
            SoundLoader.PlayFromKey(MM601_SoundKey.HandGlides);
    }

    private bool IsInMiddle(Vector3 point) => Vector2.Distance(point.AsVector2(), dial.Position.AsVector2()) < Middle;

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mo523_02_back);
        clock.State.PlayOnce("wrong");
        await Say(SneezedPart.IsHand(choice.Name) ? MM601_SoundKey.WrongHand : IsInMiddle(choice.Position) ? MM601_SoundKey.InTheMiddle
            : places.Exists(place => place.Covers(choice.ExGetSeenMiddle())) ? MM601_SoundKey.WrongNumber : task);
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mn509_02_objectdrop);
        // It only nods: a hop would carry the next place away from under the child's finger.
        clock.State.PlayOnce("nod");
        await Wait.Seconds(SettleSeconds, Visit);
        // The clock breathes meanwhile, and its parts with it.
        choice.SetParent(dial);
        choice.MoveLocalTo(SneezedPart.PlaceOf(choice.Name), SettleSeconds);
        choice.TurnLocalTo(SneezedPart.TurnOf(choice.Name), SettleSeconds);
        await Pause(SettleSeconds);
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mn607_07_marimba);
        choice.Pulse(1.2f, 0.2f);
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        clock.State.PlayOnce("correct");
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mm601_clock_02);
        foreach (var (hand, turns) in new[] { ("hour hand", 1), ("minute hand", 4) })
        {
            var node = dial.ExFindChildBfs(hand)!;
            var from = SneezedPart.TurnOf(hand);
            Tween.Between(0, 360 * turns, TurnSeconds, way => node.LocalAngles = new(0, 0, from - way)).On(node).Ease(Ease.InOutSine);
        }
        await Pause(TurnSeconds);
        SoundLoader.PlaySfxFromKey(MM601_SoundKey.mn401_02_stageclear);
        await Step(Behind, Small);
        await Task.WhenAll(Say(thanks), Leave());
        if (IsLastStage)
            clock.State.Set(0, "clear", loop: true);
    }

    /// <summary>Far away it is small. It comes nearer when it has seen the child.</summary>
    private async Task Arrive()
    {
        var node = clock.Node;
        (node.LocalPosition, node.LocalScale) = (new(-FarAway, node.LocalPosition.Y + Behind, node.LocalPosition.Z), new(Small, Small, 1));
        await Walk(FarAway);
        clock.State.PlayOnce("greeting");
        await Pause(LookSeconds);
        await Step(-Behind, 1);
    }

    /// <summary>The last clock takes its time, and doesn't leave the picture: it is still to be seen at the end.</summary>
    private async Task Leave()
    {
        await Pause(1);
        await Walk(IsLastStage ? InSight : FarAway);
    }

    /// <summary>Comes nearer, or goes back again.</summary>
    private Task Step(float away, float size)
    {
        clock.Node.ScaleTo(size, NearSeconds);
        return clock.Node.MoveBy(new(0, away), NearSeconds).Finished(Visit);
    }

    private Task Walk(float way) => clock.Go(clock.Node.Position + new Vector3(way, 0, 0), Gait.Walk, MM601_SoundKey.mm601_walk_01, Visit, WalkSeconds);
}
