namespace Tovana.Contents.Coding.C0166;

/// <summary>At each egg the truck does what the child has written. All eggs have to be in it when the road ends.</summary>
public sealed class C0166_PlayStage : RoutineStage
{
    private const float PopSeconds = 0.4f, EggArea = 130;

    /// <summary>Whose eggs they are: it looks on.</summary>
    public SkeletonRenderer family = null!;

    protected override bool RunsToTheEnd => true;

    protected override bool MayGoBack => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyScriptMoves(Vehicle.figure);
        // Only its block can be put into the line: whoever tries that with an egg on the road hears which one that is.
        foreach (var egg in eventObjects)
        {
            egg.Node.Area(new(EggArea), new(0, Cell * 0.22f));
            OnlyShown.Add(egg.Node, C0166_SoundKey.EggWaits);
        }
    }

    protected override void Act(PlavoEventScript_EventObject target)
    {
        Vehicle.Stop();
        SoundLoader.PlaySfxFromKey(C0166_SoundKey.Arm);
        target.InvokeEvent();
        family.State.PlayOnce("correct");
    }

    /// <summary>The arm grips, and gets nothing.</summary>
    protected override void ActInVain()
    {
        Vehicle.Stop("wrong");
        SoundLoader.PlaySfxFromKey(C0166_SoundKey.Arm);
    }

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => C0166_SoundKey.kr_c0166_po_13,
        EFailType.PassedEventObject or EFailType.HasUnmetEventObject => C0166_SoundKey.kr_c0166_po_14,
        EFailType.HaveNoEventObjectInFront => C0166_SoundKey.NoEgg,
        _ when answer is [_] => C0166_SoundKey.DrivesOn,
        _ => C0166_SoundKey.OffTheRoad,
    };

    protected override async Task Praise()
    {
        SoundLoader.PlaySfxFromKey(C0166_SoundKey.d0262_04_smalldown);
        Vehicle.Node.Picture(Pictures.Get("star"), new(0, Cell * 1.3f), Cell * 0.6f, order: 40).Node.ScaleTo(1, PopSeconds).From(new(0.2f)).Ease(Ease.OutBack);
        family.State.Set(0, "clear", loop: true);
        await guide.Praise(clear, stays: false, Visit);
    }
}
