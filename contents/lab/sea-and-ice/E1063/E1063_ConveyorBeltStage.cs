namespace Tovana.Contents.Exp.E1063;

/// <summary>The rubbish from the whale's belly rides by on a belt. The child fills a box with plastic, one with glass and one with cans.</summary>
public sealed class E1063_ConveyorBeltStage : StageBase
{
    private const float Speed = 150, Apart = 240, FirstAt = -180, Entrance = 1140, PieceSize = 150, InBox = 100, SettleSeconds = 0.2f, PopSeconds = 0.95f, Margin = 90;
    private const float LeapHeight = 160, LeapSeconds = 0.7f;
    private const float UnloadEvery = 0.12f, UnloadHeight = 130, UnloadSeconds = 0.6f;
    private const float BreathSeconds = 0.5f, RemarkAfter = 1, JoySeconds = 3;
    private const int PieceOrder = 60;

    /// <summary>In the water, seen from where a fish leaves the belt.</summary>
    private static readonly Vector2 s_sea = new(40, 310);

    /// <summary>In the whale's frame.</summary>
    private static readonly Vector3 s_mouth = new(340, 85, 0);

    private readonly List<(Node Node, eTrashType Kind)> _pieces = [];
    private int _now, _put, _wanted;

    public Belt belt = null!;
    public SortingBox[] boxSlot = [];
    public Ride whaleAni = null!;
    public SkeletonRenderer dozoAni = null!;
    public ParticleSystem slotInEffect = null!, splash = null!, puff = null!;

    private SortingBox Box => boxSlot[_now];

    /// <summary>Whatever is farther from the middle can't be touched.</summary>
    private static float Edge => RuskelShareData.CanvasHalfWidth - Margin;

    protected override bool KeepsMistakes => false;

    protected override bool RepeatsExample => true;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1063_SoundKey.BGM001);
        await UnloadShip();
        for (_now = 0; _now < boxSlot.Length; _now++)
        {
            if (_now > 0)
            {
                _wanted = 0;
                (shareData as ExpStageProgressShareData)?.SetNextStageProgress();
            }
            await Fill();
            if (_now == boxSlot.Length - 1)
                break;
            await Box.Leave(Visit);
        }
        dozoAni.State.Set(0, "cheer", loop: true);
        await Say(Box.Full);
        Node.Effect(Particles.Clear).PlayOnce();
        SoundLoader.PlaySfxFromKey(E1063_SoundKey.mn509_01_clear);
        await Pause(JoySeconds);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var box in boxSlot)
            box.Place.Takes = piece => KindOf(piece.Node) == box.Kind;
        belt.Arrived += static piece => piece.Destroy();
        for (var x = FirstAt; x < Entrance; x += Apart)
            Put(x, isSwallowed: true);
        foreach (var (node, _) in _pieces)
            node.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        _pieces.RemoveAll(static piece => !piece.Node.IsAlive);
        if (belt.Load.Count == 0 || belt.Load.Max(static piece => piece.Get<LoosePiece>()!.Home.X) < Entrance - Apart)
            Put(Entrance);
        // Nobody can take what isn't on the screen yet; what the child has already stays in its hand.
        foreach (var (node, kind) in _pieces.ToArray())
        {
            var piece = node.Get<LoosePiece>()!;
            piece.Enabled = piece.IsDragging || MathF.Abs(node.Position.X) < Edge;
            if (LivesInTheSea(kind) && piece.IsLoose && node.Position.X <= -Edge)
                LeapBack(node);
        }
    }

    /// <summary>What the whale has gathered leaps out of its mouth, piece by piece. The belt runs already.</summary>
    private async Task UnloadShip()
    {
        belt.Speed = -Speed;
        whaleAni.Front.State.Set(0, "work", loop: true);
        foreach (var (node, _) in _pieces.ToArray())
        {
            var (spot, size) = (node.Position, node.LocalScale);
            node.Position = whaleAni.Front.Bone("frame").ToWorld(s_mouth);
            node.LocalScale = size * InBox / PieceSize;
            node.IsSwitchedOn = true;
            node.ScaleTo(size, UnloadSeconds);
            // Its place rides on meanwhile.
            node.JumpTo(spot - new Vector3(Speed * UnloadSeconds, 0, 0), UnloadHeight, UnloadSeconds);
            SoundLoader.PlaySfxFromKey(E1063_SoundKey.Unload);
            await Pause(UnloadEvery);
        }
        await Pause(UnloadSeconds);
        whaleAni.Front.State.Set(0, "idle", loop: true);
    }

    /// <summary>Ends when the box is full.</summary>
    private async Task Fill()
    {
        Box.Come();
        if (_now == 0)
            await Pause(SoundLoader.PlaySfxFromKey(E1063_SoundKey.Come) + BreathSeconds);
        GiveTask(Box.Question);
        if (_now == 0)
            ShowHow();
        await Wait.Until(() => Box.Place.Pieces.Count == SortingBox.Room, Visit);
        CloseTurn();
        await Pause(BreathSeconds);
        if (_now < boxSlot.Length - 1)
            await Say(Box.Full);
    }

    /// <summary>Every second piece is one that is asked for: with each box all looks of its kind come in turn. The others come by chance.</summary>
    /// <param name="isSwallowed">Whether it comes out of the whale: that keeps nothing that lives in the sea.</param>
    private void Put(float x, bool isSwallowed = false)
    {
        var others = Enum.GetValues<eTrashType>().Where(kind => kind != Box.Kind && !(isSwallowed && LivesInTheSea(kind))).ToArray();
        var isWanted = _put++ % 2 == 0;
        var kind = isWanted ? Box.Kind : Game.Random.Pick(others);
        var looks = RidingThings.Looks(kind);
        var look = isWanted ? looks[_wanted++ % looks.Count] : Game.Random.Pick(looks);
        var height = PieceSize * MathF.Min(1, look.Size.Y / look.Size.X);
        var node = belt.Node.Picture(look, new(x, Belt.Top + (height / 2)), height, PieceOrder).Node;
        node.Area(new(PieceSize));
        _pieces.Add((node, kind));
        var piece = node.Add<LoosePiece>();
        BrightEdge.Add(node);
        piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1063_SoundKey.c0262_01_waterpop);
        piece.Dropped += drop => Judge(drop, node, kind);
        piece.Slipped += _ =>
        {
            SoundLoader.PlaySfxFromKey(Lose(node, kind) ? E1063_SoundKey.c0162_11_explode : E1063_SoundKey.Down);
        };
        piece.Settled += () =>
        {
            slotInEffect.PlayOnce(node.Position);
            node.PopUp(PopSeconds, from: 0.9f).Ease(Ease.OutElastic);
        };
        belt.Carry(node);
        // The hand takes the first one that it finds: that has most of the belt before it.
        node.SiblingIndex = 0;
    }

    /// <summary>What lives in the sea and has come to the end goes home.</summary>
    private void LeapBack(Node animal)
    {
        _pieces.RemoveAll(piece => piece.Node == animal);
        belt.Release(animal);
        animal.ScaleTo(animal.LocalScale * InBox / PieceSize, LeapSeconds);
        animal.JumpTo(animal.Position.AsVector2() + s_sea, LeapHeight, LeapSeconds).OnComplete(() =>
        {
            splash.PlayOnce(animal.Position);
            SoundLoader.PlaySfxFromKey(E1063_SoundKey.Splash);
            animal.Destroy();
        });
    }

    private static bool LivesInTheSea(eTrashType kind) => kind is eTrashType.coralreef or eTrashType.fish;

    private eTrashType KindOf(Node piece) => _pieces.Find(one => one.Node == piece).Kind;

    private void Judge(Drop drop, Node piece, eTrashType kind)
    {
        if (drop.IsRight)
        {
            piece.ScaleTo(piece.LocalScale * InBox / PieceSize, SettleSeconds);
            TakeIn().Forget();
        }
        else
        {
            Refuse(kind).Forget();
            Lose(piece, kind);
        }
    }

    /// <summary>Rubbish whose place on the belt has ridden off meanwhile can't go back there: it bursts. What lives in the sea leaps home.</summary>
    private bool Lose(Node piece, eTrashType kind)
    {
        if (LivesInTheSea(kind) || piece.Get<LoosePiece>()!.Home.X > -Edge)
            return false;
        puff.PlayOnce(piece.Position);
        piece.Destroy();
        return true;
    }

    private async Task TakeIn()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E1063_SoundKey.d0262_04_smalldown);
        whaleAni.Front.State.PlayOnce("work");
        var (box, had) = (Box, Box.Place.Pieces.Count);
        if (had == SortingBox.Room)
            return;
        ReopenTurn();
        var remark = had switch { 1 => box.Remarks.First, 3 => box.Remarks.Third, _ => "" };
        if (remark.Length == 0)
            return;
        await TellUntilMistake(async () =>
        {
            await Pause(RemarkAfter);
            if (box.Place.Pieces.Count < SortingBox.Room)
                await Pause(SoundLoader.PlayFromKeyIfNonePlaying(remark));
        });
    }

    private Task Refuse(eTrashType kind)
    {
        SoundLoader.PlaySfxFromKey(E1063_SoundKey.Down);
        dozoAni.State.PlayOnce("wrong");
        return MissAndReply(kind switch
        {
            eTrashType.plastic => E1063_SoundKey.IsPlastic,
            eTrashType.glass => E1063_SoundKey.IsGlass,
            eTrashType.can => E1063_SoundKey.IsCan,
            eTrashType.coralreef => E1063_SoundKey.IsFromTheSea,
            _ => E1063_SoundKey.IsFish,
        });
    }
}
