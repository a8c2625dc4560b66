namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>Hens, horses and sheep go home, each into the pen of its kind. One of each goes ahead; the child brings the others.</summary>
public sealed class E0461_Stage11 : SortStage<ShareData>
{
    private const float OutOfSight = 1350, Speed = 200, SecondsOfCall = 1.1f, SecondsToSee = 1;

    /// <summary>Whose middle is in this share of the screen at either side, is hardly seen.</summary>
    private const float Edge = 0.02f;

    private readonly Queue<Node> _waiting = [];

    /// <summary>Whether somebody has gone in who still calls, so that nobody has welcomed it yet.</summary>
    private bool _isUnwelcomed;

    /// <summary>How many the child has brought.</summary>
    private int _home;

    /// <summary>Where animals stand before the pens. Whoever finds no room comes when somebody has gone home.</summary>
    public IReadOnlyList<Vector2> row = [];

    protected override SortSounds Sounds { get; } = new(
        E0461_SoundKey.Choice, E0461_SoundKey.c0262_01_waterpop, E0461_SoundKey.d0262_04_smalldown, E0461_SoundKey.c0263_11_blockfail, E0461_SoundKey.mn509_01_clear);

    protected override float SecondsAfterMistake => 0;

    /// <summary>They stand there in another order each time, and one of each kind is among the first.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        var herd = Game.Random.Shuffle(choices).ToArray();
        foreach (var animal in herd.DistinctBy(static animal => animal.Get<FarmAnimal>()!.Kind).Union(herd))
            _waiting.Enqueue(animal);
        foreach (var place in Game.Random.Shuffle(row))
            Next(place)?.LocalPosition = new(place, 0);
    }

    /// <summary>What falls beside only goes back.</summary>
    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(E0461_SoundKey.c0162_07_down_02);

    protected override Task Offer() => Task.CompletedTask;

    /// <summary>The hand brought home a hen at first. Where it goes all the way again, it takes anybody who stands there.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!NeedsAnswer && StageResult is { tryCount.Value: > 0 })
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await RepeatTask(token);
        var animal = Game.Random.Pick([.. choices.Where(static one => one.IsActive && one.Get<LoosePiece>()!.IsLoose)]);
        var pen = Vessels.First(pen => pen.things.Contains(animal));
        if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(animal, () => pen.Node.Position)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected override async Task Settled()
    {
        await Pause(SecondsOfCall);
        _isUnwelcomed = false;
    }

    protected override async Task Leave()
    {
        await Pause(SecondsToSee);
        SoundLoader.StopBGM(0.5f);
    }

    /// <summary>Who lives at this place in the row from now on, until the child brings it home.</summary>
    private Node? Next(Vector2 place)
    {
        if (!_waiting.TryDequeue(out var animal))
            return null;
        var piece = animal.Get<LoosePiece>()!;
        piece.Dropped += drop =>
        {
            if (!drop.IsRight)
                return;
            // Who brings the next one at once hears no line about the last, but a kind word.
            if (_isUnwelcomed)
                hero!.CallInTurn(Cry.Hello);
            _isUnwelcomed = true;
            // Every other one is welcomed by name.
            if (++_home % 2 == 0)
                remarks[animal] = "";
            Come(place).Forget();
        };
        animal.IsSwitchedOn = true;
        piece.KeepHome(new(place, 0));
        return animal;
    }

    /// <summary>Where somebody has gone home there is room for the next one.</summary>
    private async Task Come(Vector2 place)
    {
        if (Next(place) is not { } animal)
            return;
        animal.LocalPosition = new(place with { X = place.X < 0 ? -OutOfSight : OutOfSight }, 0);
        var piece = animal.Get<LoosePiece>()!;
        WakeInSight(piece).Forget();
        await Walk(animal.Get<FarmAnimal>()!.Figure, animal.Parent!.ToWorld(new Vector3(place, 0)), piece);
    }

    /// <summary>It can be taken as soon as it is seen: before that the hand would lead out of the picture.</summary>
    private async Task WakeInSight(LoosePiece piece)
    {
        piece.Enabled = false;
        await Wait.While(() => Game.Screen.MainCamera!.WorldToViewport(piece.Node.Position).X is < Edge or > 1 - Edge, Visit);
        piece.Enabled = true;
    }

    /// <summary>Whoever is caught on the way walks no farther.</summary>
    private async Task Walk(SkeletonRenderer figure, Vector3 place, LoosePiece piece)
    {
        var ahead = figure.Skeleton.ScaleX;
        using var untilCaught = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        piece.OnBeginDragEvent += Catch;
        try
        {
            await figure.Go(place, Gait.Walk, untilCaught.Token, seconds: Vector3.Distance(place, figure.Node.Position) / Speed);
        }
        catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
        {
            figure.Skeleton.ScaleX = ahead;
            figure.State.Set(0, "idle", loop: true);
        }
        finally
        {
            piece.OnBeginDragEvent -= Catch;
        }

        void Catch(PointerEvent pointer, DragEventObject caught) => untilCaught.Cancel();
    }
}
