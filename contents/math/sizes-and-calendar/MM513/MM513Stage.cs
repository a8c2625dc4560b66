namespace Tovana.Contents.Math.MM513.Scripts;

/// <summary>The child sows in two beds, and hears whose has more plants. In the first game it ends when it likes, in the second when all is sown.</summary>
public sealed class MM513Stage : CompareStage
{
    private const int BedOrder = 10;

    /// <summary>The beds into which the child sows.</summary>
    public MM513Bed[] beds = [];
    public MM513GameItem[] seeds = [];

    /// <summary>What stands in the beds from the beginning.</summary>
    public MM513GameItem[] plants = [];

    public ParticleSystem clear = null!;

    /// <summary>Lies over the land, so that one looks at the beds.</summary>
    public Node shade = null!;

    private int _standingFirst;

    protected override bool IsDone => Standing == _standingFirst + seeds.Length;

    private int Standing => beds.Sum(static bed => bed.Count);

    /// <summary>The nearer row is in front.</summary>
    public static int OrderAt(float y, float bed) => BedOrder + (y < bed ? 5 : 2);

    protected override async Task Run()
    {
        _standingFirst = plants.Length;
        foreach (var plant in plants)
            plant.Stand(plant.start!);
        foreach (var bed in beds)
        {
            bed.ShowPlots();
            foreach (var plot in bed.plots)
            {
                plot.Takes = _ => !bed.isClosed;
                // Whoever may end needn't sow what is still on the board.
                plot.Wants = seed => !bed.isClosed && (!Board.Holds(seed.Node.Position) || (!MayEnd && seed is BoardPiece { IsOnBoard: true }));
                plot.Changed += Dig;
            }
        }
        await Pause(0.5f);
        BeginTask(task);
        Board.KeepTogether(seeds);
        MM513GameItem[] items = [.. plants, .. seeds];
        Listen(items);
        Dig();
        foreach (var item in items)
        {
            item.Settled += () => Array.ForEach(beds, static bed => bed.ShowPlots());
            item.Pulled += ShowSeeds;
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM513_SoundKey.Touch);
            item.CameHome += () =>
            {
                if (item is { start: not null, Place: null })
                    PullOut(item);
                CheckEnd();
            };
        }
        OpenTurn(task);
        foreach (var seed in seeds)
            seed.Node.Pulse();
        ShowStep();
    }

    protected override async Task ShowHint(CancellationToken token)
    {
        foreach (var seed in seeds.Where(static seed => seed.IsLoose))
            seed.Node.Pulse();
        if (Array.Find(seeds, static seed => seed.IsLoose) is { } next && beds.Where(static bed => !bed.isClosed).MinBy(static bed => bed.Count)!.plots.FirstOrDefault(static plot => plot.IsFree) is { } free)
            await HandGuideUtils.Drag(shareData?.HandGuide, next.Node.Position, free.Node.Position, 0.75f)!.SequenceToUniTask(token);
    }

    protected override bool CountsSlips => true;

    /// <summary>Only a free plot takes a seed. All else is wrong, but not where they lie.</summary>
    protected override void OnDropped(Drop drop)
    {
        if (drop.IsRight)
        {
            base.OnDropped(drop);
            SoundLoader.PlaySfxFromKey(MM513_SoundKey.DragTouch);
        }
        else if (!Board.Holds(drop.Piece.Node.Position))
        {
            SoundLoader.PlaySfxFromKey(MM513_SoundKey.ResetPosition);
            if (drop.Place is { } place)
                SoundLoader.PlayFromKey(Array.Exists(beds, bed => bed.isClosed && place.Node.IsBelow(bed.Node)) ? wrong : MM513_SoundKey.PlotTaken);
            MissAndHelp();
        }
    }

    protected override async Task OnSettled(LoosePiece piece)
    {
        if (((BoardPiece)piece).IsBack)
            return;
        CloseTurn();
        await ((MM513GameItem)piece).Grow(OrderAt(piece.Node.LocalPosition.Y, piece.Place!.Node.Parent!.LocalPosition.Y));
        CheckEnd();
        if (!IsDone && !IsOver)
            ReopenTurn();
        await Tell();
    }

    /// <summary>Where nobody stands yet, a plant is awaited.</summary>
    private void Dig() => Array.ForEach(beds, bed => bed.Dig(IsDone));

    /// <summary>As soon as there are more plants than at first, or fewer, the child may end.</summary>
    private void CheckEnd()
    {
        if (Standing == _standingFirst)
            TakeBackEnd();
        else if (!IsDone)
            OfferEnd();
    }

    /// <summary>Whoever wants to take a plant out of a bed that keeps it sees what there is to sow.</summary>
    private void ShowSeeds()
    {
        if (Interact is not { CanInteract: true })
            return;
        SoundLoader.PlayFromKey(MM513_SoundKey.StaysInBed);
        foreach (var seed in seeds.Where(static seed => seed.IsLoose))
            seed.Node.Pulse(length: 1, times: 2);
    }

    /// <summary>A plant from the beginning has no bag into which it could go back.</summary>
    private void PullOut(MM513GameItem plant)
    {
        plants = [.. plants.Where(other => other != plant)];
        plant.Node.Destroy();
    }

    protected override void OnCreate() => shade.IsSwitchedOn = false;

    /// <summary>Plants close up, so that one sees which row is longer.</summary>
    protected override async Task Tidy()
    {
        foreach (var bed in beds)
            bed.Dig(isOver: true);
        await Pause(1);
        shade.ExFadeActive(true, 0.5f);
        await Pause(0.5f);
        foreach (var bed in beds)
            foreach (var (i, piece) in bed.Plants.Index())
                piece.Node.MoveTo(bed.plots[i].Node.Position, 0.5f);
        await Pause(0.5f);
    }

    protected override async Task Leave()
    {
        foreach (var friend in Node.FindAll<SkeletonRenderer>())
            friend.State.PlayOnce("correct");
        // After the last game the whole lecture is cheered.
        if (IsLastStage)
            return;
        SoundLoader.PlaySfxFromKey(MM513_SoundKey.StageClear);
        clear.PlayOnce();
        await Pause(3.5f);
    }
}
