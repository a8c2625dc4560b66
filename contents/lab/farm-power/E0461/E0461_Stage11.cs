namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>Hens, horses and sheep go home, each into the pen of its kind. One of each goes ahead; the child brings the others.</summary>
public sealed class E0461_Stage11 : SortStage<ShareData>
{
    private const float OutOfSight = 1500, SecondsOfCall = 0.7f;

    private readonly Queue<Node> _waiting = [];

    /// <summary>Whether somebody has gone in who still calls, so that nobody has welcomed it yet.</summary>
    private bool _isUnwelcomed;

    /// <summary>Where animals stand before the pens. Whoever finds no room comes when somebody has gone home.</summary>
    public IReadOnlyList<Vector2> row = [];

    protected override SortSounds Sounds { get; } = new(
        E0461_SoundKey.Choice, E0461_SoundKey.c0262_01_waterpop, E0461_SoundKey.d0262_04_smalldown, E0461_SoundKey.c0263_11_blockfail, E0461_SoundKey.mn509_01_clear);

    /// <summary>They come from both sides, each time in another order, and one of each kind is among the first.</summary>
    protected override Task Offer()
    {
        var herd = Game.Random.Shuffle(choices).ToArray();
        foreach (var animal in herd.DistinctBy(static animal => animal.Get<FarmAnimal>()!.Kind).Union(herd))
            _waiting.Enqueue(animal);
        return Task.WhenAll(Game.Random.Shuffle(row).Select(Come).ToArray());
    }

    protected override async Task Settled()
    {
        await Pause(SecondsOfCall);
        _isUnwelcomed = false;
    }

    private async Task Come(Vector2 place)
    {
        if (!_waiting.TryDequeue(out var animal))
            return;
        var piece = animal.Get<LoosePiece>()!;
        piece.Dropped += drop =>
        {
            if (!drop.IsRight)
                return;
            // Who brings the next one at once hears no line about the last, but a kind word.
            if (_isUnwelcomed)
                hero!.CallInTurn(Cry.Hello);
            _isUnwelcomed = true;
            Come(place).Forget();
        };
        animal.LocalPosition = new(place with { X = place.X < 0 ? -OutOfSight : OutOfSight }, 0);
        animal.IsSwitchedOn = true;
        piece.KeepHome(new(place, 0));
        await Run(animal.Get<FarmAnimal>()!.Figure, animal.Parent!.ToWorld(new Vector3(place, 0)), piece);
    }

    /// <summary>Whoever is caught on the way runs no farther.</summary>
    private async Task Run(SkeletonRenderer figure, Vector3 place, LoosePiece piece)
    {
        var ahead = figure.Skeleton.ScaleX;
        using var untilCaught = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        piece.OnBeginDragEvent += Catch;
        try
        {
            await figure.Go(place, Gait.Run, untilCaught.Token);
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
