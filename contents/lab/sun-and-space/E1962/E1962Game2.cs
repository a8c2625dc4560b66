namespace Tovana.Contents.Exp.E1962;

/// <summary>The child builds the base: six domes on eight places. All are right, and what stands can be moved again. Neighbours are joined by a tunnel.</summary>
public sealed class E1962Game2 : FennikExpStage
{
    public const float DomeHeight = 176, Apart = 222;
    public const int InARow = 4;

    private const int DomeOrder = 30;
    private const float Pale = 0.5f, LookSeconds = 1, JoySeconds = 2, TalkSeconds = 3;

    private readonly List<(LoosePiece Piece, MoonDome Dome)> _domes = [];
    private bool _hasTunnel;

    /// <summary>Where the modules wait.</summary>
    public IReadOnlyList<Vector2> buttonList = [];

    /// <summary>Two rows, each from the left.</summary>
    public IReadOnlyList<DropPlace> tileList = [];
    public Node completeButton = null!;

    /// <summary>Darkens the moon while a dome is in the hand, so that its place is found easily.</summary>
    public Node dim = null!;
    public ParticleSystem clearEffect = null!;

    private bool IsComplete => _domes.TrueForAll(static one => one.Piece.Place is not null);

    protected override Func<Storyboard> FirstFilm => MoonFlight.Lands;

    protected override void OnCreate()
    {
        completeButton.IsSwitchedOn = dim.IsSwitchedOn = false;
        foreach (var (module, at) in PackedModules.Load().Zip(buttonList))
        {
            var dome = MoonDome.Add(Node, module, at, DomeHeight, Apart, DomeOrder);
            dome.Node.Area(new(200, DomeHeight));
            var piece = dome.Node.Add<LoosePiece>();
            piece.KeepHome();
            piece.OnBeginDragEvent += (_, _) => dome.Join(false, false);
            piece.OnDragEvent += (pointer, _) => ShowPlaces(pointer.WorldPosition);
            piece.OnEndDragEvent += (_, _) => ShowPlaces(null);
            piece.Sounds(E1962_SoundKey.Join, E1962_SoundKey.Down);
            piece.Dropped += Judge;
            piece.Slipped += static drop => SoundLoader.PlayFromKey(drop.Place is null && IsInTheSky(drop.Piece.Node.Position) ? E1962_SoundKey.Ground : E1962_SoundKey.OwnCircle);
            DropPlace? last = null;
            piece.Settled += () =>
            {
                last = piece.Place;
                piece.KeepHome();
                Deploy();
            };
            // What has stood on the moon goes back there, and not into the rack.
            piece.CameHome += () =>
            {
                if (last is not null)
                    piece.Settle(last.IsFree ? last : tileList.First(static tile => tile.IsFree));
            };
            _domes.Add((piece, dome));
        }
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(MoonFlight.Lands);
        expShare.EndVideo(0);
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1962_SoundKey.BGM009);
        GiveTask(E1962_SoundKey.Leo9);
        await Touch(completeButton);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.SelectTouch);
        completeButton.ExFadeActive(false, 0.3f);
        await Pause(LookSeconds);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.GameClear);
        await Pause(JoySeconds);
        await Task.WhenAll(Say(E1962_SoundKey.Bimo22), Pause(TalkSeconds));
        CompleteStage();
    }

    /// <summary>Whoever carries a dome sees whether the place below it is free, and what stands there gets pale.</summary>
    /// <param name="finger">Null when the child has let go.</param>
    private void ShowPlaces(Vector3? finger)
    {
        dim.IsSwitchedOn = finger is not null;
        foreach (var tile in tileList)
            tile.Node.Get<SpriteRenderer>()!.Color = finger is not { } at || !tile.Covers(at) ? Color.White : tile.IsFree ? Colors.Green : Colors.Red;
        foreach (var (piece, dome) in _domes)
            dome.Node.ExSetAlpha(finger is not null && piece.Place is not null ? Pale : 1);
    }

    /// <summary>Whether a dome with its middle here has no ground below its foot.</summary>
    private static bool IsInTheSky(Vector3 dome) => dome.Y - (DomeHeight / 2) > Backdrops.Moon.GroundAt(dome.X);

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
            return;
        // It stands on a circle now, and there may be a tunnel to speak of.
        SoundLoader.StopSaying(E1962_SoundKey.Ground);
        SoundLoader.StopSaying(E1962_SoundKey.OwnCircle);
        Hit();
    }

    private void Deploy()
    {
        RefreshConnection();
        if (IsComplete)
            Made.Find<MoonBase>()!.Places = _domes.ToDictionary(static one => one.Dome.Module.Number, one => tileList.Index().First(tile => tile.Item == one.Piece.Place).Index);
        if (IsComplete && !completeButton.IsSwitchedOn)
        {
            completeButton.IsSwitchedOn = true;
            completeButton.PopUp();
            GiveTask(E1962_SoundKey.Leo12);
        }
    }

    /// <summary>Each dome has a tunnel to those beside it, and keeps it until a dome that was taken up stands again.</summary>
    private void RefreshConnection()
    {
        foreach (var (piece, dome) in _domes)
        {
            var tile = piece.Place is { } place ? tileList.Index().First(one => one.Item == place).Index : -1;
            dome.Join(IsTaken(tile, -1), IsTaken(tile, 1));
        }
        if (_hasTunnel || !tileList.Index().Any(one => IsTaken(one.Index, 0) && IsTaken(one.Index, 1)))
            return;
        _hasTunnel = true;
        SoundLoader.PlayFromKeyIfNonePlaying(E1962_SoundKey.Tunnel);
    }

    /// <summary>Whether a dome stands so many places beside this one, in the same row.</summary>
    private bool IsTaken(int tile, int beside) =>
        tile >= 0 && (tile % InARow) + beside is >= 0 and < InARow && tileList[tile + beside].Pieces.Count > 0;
}
