namespace Tovana.Contents.Math.MS415;

/// <summary>The child lays jewels before a mirror, and sees each of them twice.</summary>
public sealed class MS415_JewelStage : StageBase, IShowsOnCard
{
    private const float Below = 480, RiseSeconds = 1.6f, BetweenJewels = 0.15f, SlideSeconds = 0.4f;

    /// <summary>So near to each other two jewels may lie, and so finely the cloth is searched for room.</summary>
    private const float LeastApart = 114, Step = 14;

    /// <summary>Where each jewel was laid last, and what can be touched of it in the mirror.</summary>
    private readonly Dictionary<LoosePiece, (Vector2 Spot, Node Image)> _laid = [];

    public SkeletonRenderer fairy = null!;

    /// <summary>The mirror in its frame, which comes up behind the table.</summary>
    public Node stand = null!;
    public Mirrors mirrors = null!;
    public DropPlace cloth = null!;
    public LoosePiece[] jewels = [];
    public ParticleSystem twinkle = null!;

    Node? IShowsOnCard.OnCard => stand;

    protected override async Task Run()
    {
        foreach (var jewel in jewels)
            jewel.Dropped += drop => Judge(drop).Forget();
        cloth.Changed += () =>
        {
            foreach (var (jewel, (_, image)) in _laid)
                image.IsSwitchedOn = cloth.Pieces.Contains(jewel);
        };
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.mn415_clear_1);
        stand.MoveBy(new(0, Below), RiseSeconds).Ease(Ease.OutQuad);
        Tween.Between(0, 1, RiseSeconds, alpha => mirrors.Color = Color.White.WithAlpha(alpha)).Ease(Ease.InQuint).On(mirrors);
        await Say(MS415_SoundKey.kr_ms415_na4_01);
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
        foreach (var jewel in jewels)
            jewel.Node.LocalPosition -= new Vector3(0, Below, 0);
    }

    private async Task Judge(Drop drop)
    {
        if (!drop.IsRight)
            return;
        // Whoever moves it on the cloth plays with the mirror.
        var isNew = !_laid.ContainsKey(drop.Piece);
        if (isNew)
            Hit();
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms609_jewel_drag_01);
        // What was laid last lies on top.
        drop.Piece.Node.SiblingIndex = -1;
        Keep(drop.Piece);
        twinkle.PlayOnce(drop.Piece.Node.Position);
        if (isNew && cloth.Pieces.Count == 1)
        {
            fairy.State.PlayOnce("surprise");
            await GoOn(() => Say(MS415_SoundKey.kr_ms415_fch7_01_01));
        }
        else if (!cloth.IsFree)
            await Finish();
    }

    /// <summary>All of it has to lie on the cloth, and on no other jewel: each one is seen in the mirror.</summary>
    private void Keep(LoosePiece jewel)
    {
        var spot = FindRoom(jewel);
        var image = _laid.TryGetValue(jewel, out var last) ? last.Image : AddImage();
        image.Position = new(spot.X, (2 * mirrors.Node.Position.Y) - spot.Y, 0);
        _laid[jewel] = (spot, image);
        jewel.Node.MoveTo(spot, SlideSeconds / 2);
    }

    /// <summary>As near as possible to where it was let go.</summary>
    private Vector2 FindRoom(LoosePiece jewel)
    {
        Vector2[] taken = [.. _laid.Where(other => other.Key != jewel && cloth.Pieces.Contains(other.Key)).Select(static other => other.Value.Spot)];
        var (area, half) = (cloth.Node.Get<Collider>()!.Bounds, new Vector2(Jewels.Size / 2));
        var (first, last) = (new Vector2(area.Left, area.Bottom) + half, new Vector2(area.Right, area.Top) - half);
        var nearest = Vector2.Clamp(jewel.Node.Position.AsVector2(), first, last);
        var all = from x in Enumerable.Range(0, (int)((last.X - first.X) / Step) + 1)
                  from y in Enumerable.Range(0, (int)((last.Y - first.Y) / Step) + 1)
                  select first + (new Vector2(x, y) * Step);
        return all.Prepend(nearest)
            .OrderBy(spot => taken.Sum(other => MathF.Max(0, LeastApart - Vector2.Distance(spot, other))))
            .ThenBy(spot => Vector2.Distance(spot, nearest)).First();
    }

    /// <summary>Whoever wants to take the jewel in the mirror hears that it is none.</summary>
    private Node AddImage()
    {
        var image = new Node("image of a jewel", Node);
        image.Area(new(Jewels.Size));
        WhenTapped(image, Tell);
        StaysHere(image, Tell);
        return image;

        static void Tell() => SoundLoader.PlayFromKeyIfNonePlaying(MS415_SoundKey.OnlyInMirror);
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
