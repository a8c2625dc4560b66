namespace Tovana.Contents.Math.MN614.Scripts;

/// <summary>The child leads Vezez along the road. Each coin on it goes into the bag, and the sum is shown and said.</summary>
public sealed class MN614_Stage : StageBase, IKnowsNextMoves
{
    private const float Reach = 70, HandHeight = 115, Near = 340, NearX = -570, StrollSpeed = 115, FlySeconds = 0.35f;

    public MN614_Vezez vezez = null!;

    /// <summary>In the order of the way.</summary>
    public MN614_Coin[] coins = [];
    public Node bag = null!;

    /// <summary>What the coins in the bag are worth.</summary>
    public TextRenderer bagNumber = null!;

    private readonly Queue<int> _sums = [];
    private int _coinsInBag;
    private bool _isCounting;

    public IEnumerable<Move> NextMoves()
    {
        if (Interact is not { CanInteract: true } || Array.Find(coins, static coin => !coin.IsEaten) is not { } next)
            return [];
        // Around the corners: one doesn't lead him across the meadow.
        var corners = vezez.road.Points.Where(point => point > vezez.Way && point < next.distance);
        return [new Move.Trace([.. corners.Prepend(vezez.Way).Append(next.distance).Select(way => vezez.PlaceAt(way) + new Vector3(0, HandHeight, 0))])];
    }

    protected override async Task Run()
    {
        vezez.OnDragStart += static () => SoundLoader.PlaySfxFromKey(MN614_SoundKey.dragStart);
        vezez.OnLeaveRoad += static () => SoundLoader.PlayFromKeyIfNotSaying(MN614_SoundKey.StayOnRoad);
        foreach (var coin in coins)
            WhenTapped(coin.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(MN614_SoundKey.c0161_07_bigfinger);
                coin.Node.Pulse();
                // Whoever is on the way to it has understood, and hears the sum soon.
                if (!vezez.IsOnTheWay && !_isCounting)
                    SoundLoader.PlayFromKeyIfNonePlaying(MN614_SoundKey.CoinTouched);
            });
        if (IsFirstStage)
            await Intro();
        else
            await vezez.WalkTo(vezez.first, Visit);
        GiveTask(IsFirstStage ? MN614_SoundKey.stage_start_nal : MN614_SoundKey.stage_next_nal);
        if (IsFirstStage)
            await ShowNextMove(Visit);
    }

    protected override void OnCreate()
    {
        if (!IsFirstStage)
            return;
        foreach (var coin in coins)
            coin.Node.IsSwitchedOn = false;
        bag.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        if (Interact is not { CanInteract: true })
            return;
        foreach (var coin in coins)
            if (!coin.IsEaten && MathF.Abs(coin.distance - vezez.Way) < Reach)
                OnEatCoin(coin);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await SoundLoader.Say(MN614_SoundKey.stage_guide_nal, token);
        await Hint(token);
    }

    /// <summary>Whoever touches a coin needs to know who fetches it.</summary>
    protected override Task RepeatTask(CancellationToken token) => Remind(MN614_SoundKey.stage_guide_nal, token);

    /// <summary>Vezez sings, and doesn't notice that he loses one coin after the other.</summary>
    private async Task Intro()
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (camera.Node.Position with { X = NearX, Y = vezez.Node.Position.Y + 90 }, Near);
        var notes = Node.Effect(Particles.Notes, order: 20);
        notes.Node.SetParent(vezez.Node);
        notes.Node.LocalPosition = new(60, 220, 0);
        notes.PlayOnce();
        SoundLoader.PlayFromKey(MN614_SoundKey.intro_song);
        var lost = new List<Node>();
        var speed = vezez.moveSpeed;
        vezez.moveSpeed = StrollSpeed;
        var walk = vezez.WalkTo(vezez.first, Visit);
        for (var i = 0; i < 3; i++)
        {
            await Pause(1.5f);
            SoundLoader.PlaySfxFromKey(MN614_SoundKey.intro_coinDrop);
            var coin = Node.Picture(MN614Scene.Picture(i == 1 ? 10 : 1), vezez.Node.LocalPosition.AsVector2() + new Vector2(-40, 90), 80, order: 15).Node;
            coin.JumpTo(vezez.Node.Position + new Vector3(-90, -10, 0), 60, 0.5f);
            lost.Add(coin);
        }
        await walk;
        vezez.moveSpeed = speed;
        notes.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MN614_SoundKey.intro_surprise);
        vezez.Play("surprise");
        await Pause(0.8f);
        await Say(MN614_SoundKey.intro_dropcoin_nar);
        foreach (var coin in lost)
            coin.ScaleTo(0, 0.4f);
        camera.GoTo(new(Vector2.Zero));
        bag.IsSwitchedOn = true;
        await RainCoins();
    }

    /// <summary>They have rolled far along the road.</summary>
    private async Task RainCoins()
    {
        foreach (var coin in coins)
        {
            coin.Node.IsSwitchedOn = true;
            SoundLoader.PlaySfxFromKey(MN614_SoundKey.intro_coinRain1);
            coin.Node.MoveLocalYTo(coin.Node.LocalPosition.Y, 0.6f).From(coin.Node.LocalPosition.Y + 1000).Ease(Ease.OutBounce);
            await Pause(0.15f);
        }
        await Pause(0.6f);
    }

    private void OnEatCoin(MN614_Coin coin)
    {
        SoundLoader.PlaySfxFromKey(MN614_SoundKey.coinGet);
        coin.EatCoin(bag.Position);
        Hit();
        _coinsInBag += coin.worth;
        _sums.Enqueue(_coinsInBag);
        var isLast = Array.TrueForAll(coins, static coin => coin.IsEaten);
        if (isLast)
        {
            Interact!.CanInteract = false;
            vezez.Stop();
        }
        if (!_isCounting)
            Count().Forget();
    }

    /// <summary>Shows and says one sum after the other, as the coins come into the bag.</summary>
    private async Task Count()
    {
        _isCounting = true;
        await Pause(FlySeconds);
        while (_sums.TryDequeue(out var sum))
        {
            bagNumber.Text = $"{sum}";
            SoundLoader.PlaySfxFromKey(MN614_SoundKey.coinIn);
            bagNumber.Node.Pulse(1.3f);
            await Pause(SpokenNumber.Say(sum));
        }
        _isCounting = false;
        if (Interact is { CanInteract: false })
            await StageClear();
    }

    /// <summary>The tens and the ones are laid out, and make the number.</summary>
    private async Task StageClear()
    {
        SoundLoader.PlaySfxFromKey(MN614_SoundKey.success);
        vezez.Play("clear");
        await Say(MN614_SoundKey.stage_clear_nal_01[Index]);
        var board = MN614_Board.Add(Node, [.. coins.Select(static coin => coin.worth)], bag.LocalPosition.AsVector2());
        await Pause(MN614_Board.Seconds);
        await Explain(MN614_SoundKey.stage_clear_nal_02[Index], [.. board.Tens, .. board.Ones]);
        board.Number.Pulse(1.3f, 1);
        await Say(MN614_SoundKey.stage_clear_nal_03[Index]);
        SoundLoader.PlaySfxFromKey(MN614_SoundKey.stageClear);
        Node.Effect(Particles.Clear, order: 90).PlayOnce(board.Node.Position);
        await Pause(1);
        if (!IsLastStage)
        {
            board.Node.ScaleTo(0, 0.4f);
            await vezez.WalkTo(vezez.road.Length, Visit);
        }
        CompleteStage();
    }
}
