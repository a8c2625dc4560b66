namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Something lies on one pan; the child lays erasers on the other one until the balance is level.</summary>
public sealed class MM617_Stage : AskingStage
{
    /// <summary>By how much the balance leans at first.</summary>
    private const float MostWeight = 3;

    /// <summary>The thing is looked at first, and then it weighs the pan down.</summary>
    private const float UntilLean = 1.5f, LeanSeconds = 1.5f, UntilTurn = 0.3f, UntilNext = 0.5f;

    /// <summary>The balance comes to rest, and the friend is glad, before it is told what that means.</summary>
    private const float UntilLevel = 0.5f, UntilTold = 2.3f;

    public Balance scales = null!;

    /// <summary>What is weighed, and how many erasers are as heavy.</summary>
    public Node orange = null!;
    public int count;

    /// <summary>Just as many as are needed; they come one after the other.</summary>
    public LoosePiece[] erases = [];

    /// <summary>Where the thing lies, and where the erasers belong.</summary>
    public DropPlace taken = null!, blank = null!;

    /// <summary>Shows where the next eraser belongs.</summary>
    public Node spot = null!;

    /// <summary>Tells that both sides are level.</summary>
    public Node equal = null!;

    public SkeletonRenderer friend = null!;
    public ParticleSystem particle = null!;

    /// <summary>The keys of a first line, if there is one, and of the result.</summary>
    public string opening = "", closing = "";

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        (taken.Takes, blank.Takes) = (static _ => false, _ => blank.Pieces.Count < count);
        blank.Changed += () => (spot.LocalPosition, spot.IsSwitchedOn) = (new(blank.Spot!(blank.Pieces.Count), 0), blank.Pieces.Count < count);
        foreach (var eraser in erases)
            eraser.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM617_SoundKey.mo523_01_smalldrop);
        erases.ComeInTurn([blank], UntilNext);
        friend.State.PlayOnce("greeting");
        if (opening.Length > 0)
            await Say(opening);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.Appear);
        PopUp(orange);
        await Pause(UntilLean);
        Lean();
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.Appear);
        PopUp(erases[0].Node, spot);
        BeginTask(task);
        await Pause(UntilTurn);
        await Fill([blank, taken], _ => Weigh(), static _ => MM617_SoundKey.WrongSide, static _ => SoundLoader.PlaySfxFromKey(MM617_SoundKey.c0462_14_boing));
        await Finish();
    }

    protected override void OnCreate()
    {
        foreach (var thing in new[] { orange, equal, spot }.Concat(erases.Select(static eraser => eraser.Node)))
            thing.IsSwitchedOn = false;
    }

    /// <summary>The child lays on the next one while this is still said.</summary>
    private Task Weigh()
    {
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.MM413_cleaned_up_1);
        Lean();
        return Pause(SpokenNumber.Say(blank.Pieces.Count));
    }

    private async Task Finish()
    {
        await Pause(UntilLevel);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.MM413_cleaned_up_1);
        particle.PlayOnce(blank.Pieces[^1].Node.Position);
        friend.State.Set(0, "clear", loop: true);
        await Pause(UntilTold);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.mm409_09_change04);
        PopUp(equal);
        equal.Pulse(1.2f, 1, 2);
        await Explain(closing, [orange, .. blank.Pieces.Select(static eraser => eraser.Node)]);
        await Pause(0.8f);
        CompleteStage();
    }

    /// <summary>The more erasers are missing, the lower hangs the thing.</summary>
    private void Lean()
    {
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.mm617_tilt);
        scales.Weigh(MostWeight * (count - blank.Pieces.Count) / count, 0, LeanSeconds);
    }
}
