namespace Tovana.Contents.Math.MS415;

/// <summary>The child lays jewels before a mirror, and sees each of them twice.</summary>
public sealed class MS415_JewelStage : StageBase, IShowsOnCard
{
    private const float Below = 480, RiseSeconds = 3, FarAway = 500, BetweenJewels = 0.15f, SlideSeconds = 0.4f;

    public SkeletonRenderer fairy = null!, dwarf = null!;

    /// <summary>The mirror in its frame, which comes up behind the table.</summary>
    public Node stand = null!;
    public Mirrors mirrors = null!;
    public DropPlace cloth = null!;
    public LoosePiece[] jewels = [];
    public ParticleSystem twinkle = null!;

    Node? IShowsOnCard.OnCard => stand;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var jewel in jewels)
        {
            jewel.Dropped += drop => Judge(drop).Forget();
            jewel.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS415_SoundKey.mm401_02_drop_02);
        }
        fairy.GoBy(-FarAway, Gait.Fly, Visit, RiseSeconds).Forget();
        dwarf.GoBy(FarAway, Gait.Walk, Visit, RiseSeconds).Forget();
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.mn415_clear_1);
        stand.MoveBy(new(0, Below), RiseSeconds).Ease(Ease.OutQuad);
        Tween.Between(0, 1, RiseSeconds, alpha => mirrors.Color = Color.White.WithAlpha(alpha)).Ease(Ease.InQuint).On(mirrors);
        await Task.WhenAll(Say(MS415_SoundKey.kr_ms415_na4_01), Pause(RiseSeconds));
        foreach (var jewel in jewels)
        {
            SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms609_jewel_drag_01);
            jewel.Node.MoveBy(new(0, Below), SlideSeconds);
            await Pause(BetweenJewels);
        }
        await Pause(SlideSeconds);
        GiveTask(MS415_SoundKey.kr_ms415_na4_02);
        ShowHow();
    }

    protected override void OnCreate()
    {
        // One sees the cloth in the mirror, too.
        cloth.BelongsTo(stand);
        stand.LocalPosition -= new Vector3(0, Below, 0);
        mirrors.Color = Color.White.WithAlpha(0);
        fairy.Node.LocalPosition += new Vector3(FarAway, 0, 0);
        dwarf.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
        foreach (var jewel in jewels)
            jewel.Node.LocalPosition -= new Vector3(0, Below, 0);
    }

    private async Task Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MS415_SoundKey.c0263_11_blockfail);
            await MissAndReply("");
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms609_jewel_drag_01);
        // What was laid last lies on top.
        drop.Piece.Node.SiblingIndex = -1;
        Keep(drop.Piece.Node);
        twinkle.PlayOnce(drop.Piece.Node.Position);
        if (cloth.Pieces.Count == 1)
        {
            fairy.State.PlayOnce("surprise");
            await GoOn(() => Say(MS415_SoundKey.kr_ms415_fch7_01_01));
        }
        else if (!cloth.IsFree)
            await Finish();
    }

    /// <summary>All of it has to lie on the cloth.</summary>
    private void Keep(Node jewel)
    {
        var (area, half) = (cloth.Node.Get<Collider>()!.Bounds, new Vector2(Jewels.Size / 2));
        var spot = Vector2.Clamp(jewel.Position.AsVector2(), new Vector2(area.Left, area.Bottom) + half, new Vector2(area.Right, area.Top) - half);
        jewel.MoveTo(spot, SlideSeconds / 2);
        AddImage(new(spot.X, (2 * mirrors.Node.Position.Y) - spot.Y));
    }

    /// <summary>Whoever wants to take the jewel in the mirror hears that it is none.</summary>
    private void AddImage(Vector2 place)
    {
        var image = new Node("image of a jewel", Node) { Position = new(place, 0) };
        image.Area(new(Jewels.Size));
        OnlyShown.Add(image, MS415_SoundKey.OnlyInMirror);
    }

    private async Task Finish()
    {
        CloseTurn();
        await Pause(SlideSeconds);
        fairy.State.PlayOnce("clear");
        await Say(MS415_SoundKey.AllTwice);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.c0761_cloth4_1);
        foreach (var jewel in jewels)
            jewel.Node.Pulse(1.2f);
        twinkle.PlayOnce(stand.Position);
        await Pause(1.5f);
        CompleteStage();
    }
}
