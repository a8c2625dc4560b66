namespace Tovana.Contents.Exp.E0662;

/// <summary>Three corals come one after the other, and the child plants them. Each free rock is right for each of them.</summary>
public sealed class E0662Stage4 : StageBase
{
    private const float YoungSize = 150, Grown = 1.7f, GrowSeconds = 1.1f, AboveCoral = 300, PopSeconds = 1, ChangeSeconds = 1.8f, LookSeconds = 2, JoySeconds = 4.5f;
    private const int Order = 40;

    /// <summary>All are true of each coral.</summary>
    private static readonly string[] s_words = [E0662_SoundKey.Narration5, E0662_SoundKey.Narration6, E0662_SoundKey.Narration7];
    private static readonly string[] s_beside = [E0662_SoundKey.Narration8, E0662_SoundKey.Narration9];

    private int _besides;
    private string[] _words = [];

    /// <summary>The keys of what is asked for, and of what is said when all are planted.</summary>
    public string task = "", clear = "";

    /// <summary>Whether the hand shows at once how it is done.</summary>
    public bool isNew;

    public SkeletonRenderer bimo = null!;

    /// <summary>The rocks, and where each new coral stands at first.</summary>
    public IReadOnlyList<DropPlace> areas = [];
    public Vector2 start;
    public IReadOnlyList<int> corals = [];

    /// <summary>Who comes to live at each coral.</summary>
    public IReadOnlyList<SkeletonRenderer> fish = [];
    public ParticleSystem clearEffect = null!, bubbles = null!;

    /// <summary>Rises when all swim on to other rocks. Null where they stay.</summary>
    public ParticleSystem? change;

    protected override async Task Run()
    {
        _words = Game.Random.Shuffle(s_words);
        foreach (var (i, kind) in corals.Index())
        {
            var coral = Offer(kind);
            if (i == 0)
            {
                GiveTask(task);
                if (isNew)
                    ShowHow();
            }
            else
            {
                ReopenTurn();
            }
            await Wait.Until(() => coral.Place is not null, Visit);
            CloseTurn();
            Hit();
            await Grow(coral, i);
        }
        SoundLoader.PlaySfxFromKey(E0662_SoundKey.GameClear);
        clearEffect.PlayOnce();
        bimo.State.Set(0, "cheer", loop: true);
        await Task.WhenAll(Say(clear), Pause(JoySeconds));
        if (change is not null)
        {
            SoundLoader.PlaySfxFromKey(E0662_SoundKey.Bubble);
            change.PlayOnce(seconds: ChangeSeconds);
            await Pause(ChangeSeconds);
        }
        else
        {
            SoundLoader.StopBGM();
        }
        CompleteStage();
    }

    /// <summary>It is held by its foot, so that it can grow there.</summary>
    private LoosePiece Offer(int kind)
    {
        var node = new Node("coral", Node) { LocalPosition = new(start, 0) };
        node.Picture(Corals.Get(kind), new(0, YoungSize / 2), YoungSize, Order);
        node.Area(new(YoungSize), new(0, YoungSize / 2));
        SoundLoader.PlaySfxFromKey(E0662_SoundKey.MapTile);
        node.PopUp(PopSeconds, from: 0.7f).Ease(Ease.OutElastic);
        var coral = node.Add<LoosePiece>();
        BrightEdge.Add(node);
        coral.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(E0662_SoundKey.SelectTouch);
        coral.Slipped += drop => SendBack(drop.Place is null ? Game.Random.Pick(s_beside) : E0662_SoundKey.Taken);
        return coral;
    }

    /// <summary>Beside the rocks, or where another one grows, a coral only glides home. Whoever misses again and again hears why every other time.</summary>
    private void SendBack(string why)
    {
        SoundLoader.PlaySfxFromKey(E0662_SoundKey.Reset);
        if (_besides++ % 2 == 0 && !SoundLoader.IsSaying(why))
            SoundLoader.PlayFromKey(why);
    }

    /// <summary>As soon as it stands in its place it grows, and somebody moves in.</summary>
    private async Task Grow(LoosePiece coral, int number)
    {
        SoundLoader.PlaySfxFromKey(E0662_SoundKey.GameTouch);
        bimo.State.PlayOnce("clap");
        bubbles.PlayOnce(coral.Place!.Node.Position, GrowSeconds);
        coral.Node.ScaleTo(Grown, GrowSeconds).Ease(Ease.OutElastic);
        var home = coral.Place.Node.Position + new Vector3(0, AboveCoral, 0);
        fish[number].Go(home, Gait.Swim, Visit).Forget();
        await Task.WhenAll(Say(_words[number]), Pause(LookSeconds));
    }
}
