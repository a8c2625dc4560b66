namespace Tovana.Contents.Exp.E1661;

/// <summary>The child puts the astronaut to bed: into a bag on the wall, under a belt, with a mask before her eyes.</summary>
public sealed class E1661Game2Stage3 : FennikExpStage
{
    private const int Stars = 40;
    private const float NightSeconds = 1, BreathSeconds = 1, BlinkSeconds = 0.7f;

    private readonly HashSet<DropPlace> _filled = [];

    public SkeletonRenderer lina = null!;
    public DropPlace sleepingBag = null!, eyes = null!;
    public TraceInput belt = null!;
    public LoosePiece mask = null!;
    public SpriteRenderer night = null!;

    /// <summary>The edge of the bag, and that of the mask where it belongs: each blinks until something is there.</summary>
    public SpriteRenderer bagEdge = null!, maskEdge = null!;

    /// <summary>Who says good night.</summary>
    public Node dozo = null!;

    protected override void OnCreate()
    {
        foreach (var later in new[] { belt.Node, mask.Node, eyes.Node, night.Node, dozo, bagEdge.Node, maskEdge.Node })
            later.IsSwitchedOn = false;
        foreach (var (piece, place) in new[] { (lina.Node.Get<LoosePiece>()!, sleepingBag), (mask, eyes) })
        {
            piece.Sounds("", E1661_SoundKey.Down);
            piece.Settled += () =>
            {
                SoundLoader.PlaySfxFromKey(E1661_SoundKey.GameTouch);
                _filled.Add(place);
            };
        }
        StaysHere(sleepingBag.Node);
        belt.OnGeometryCancel += () =>
        {
            if (belt.Progress > 0)
                SoundLoader.PlayFromKeyIfNotSaying(E1661_SoundKey.BeltOn);
        };
    }

    protected override async Task Run()
    {
        await Ask(E1661_SoundKey.Leo3, () => _filled.Contains(sleepingBag), bagEdge, E1661_SoundKey.Leo2);
        lina.State.Set(0, "idle", loop: true);

        belt.Node.IsSwitchedOn = true;
        await Ask(E1661_SoundKey.Belt, () => belt.IsFinished);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.GameTouch);
        lina.State.PlayOnce("smile");

        (mask.Node.IsSwitchedOn, eyes.Node.IsSwitchedOn) = (true, true);
        mask.Node.PopUp();
        await Ask(E1661_SoundKey.Leo4, () => _filled.Contains(eyes), maskEdge);
        mask.Node.IsSwitchedOn = false;
        lina.Put(Fit.Eyes, StationThings.Mask, StationThings.MaskHeight);
        lina.State.Set(0, "sleep", loop: true);

        night.Node.IsSwitchedOn = true;
        night.Node.ExFadeActive(true, NightSeconds);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Snore);
        await Pause(NightSeconds);
        dozo.IsSwitchedOn = true;
        dozo.PopUp();
        await Say(E1661_SoundKey.Dozo1);
        await Pause(BreathSeconds);
        CompleteStage();
    }

    /// <summary>A turn of its own, until it is done.</summary>
    /// <param name="before">The key of what is said before the task, if anything is.</param>
    private async Task Ask(string task, Func<bool> isDone, SpriteRenderer? edge = null, string before = "")
    {
        edge?.Node.IsSwitchedOn = true;
        edge?.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        await Pause(BreathSeconds);
        if (before.Length > 0)
        {
            await Say(before);
            await Pause(BreathSeconds);
        }
        GiveTask(task);
        ShowStep();
        await Wait.Until(isDone, Visit);
        edge?.Node.IsSwitchedOn = false;
        CloseTurn();
        Hit();
        Node.Effect(Particles.Stars, order: Stars).PlayOnce(lina.Bone("head").Position);
    }
}
