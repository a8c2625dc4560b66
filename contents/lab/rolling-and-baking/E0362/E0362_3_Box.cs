namespace Tovana.Contents.Exp.E0362;

/// <summary>A crate out of which one ingredient after the other comes.</summary>
public sealed class E0362_3_Box : Component
{
    private const float ComeSeconds = 0.3f, Below = 400, RiseSeconds = 0.5f, Size = 150;
    private const int Order = 45;

    /// <summary>How the crate looks.</summary>
    public Node crate = null!;

    /// <summary>What comes by turns, and how each sounds when it lands.</summary>
    public IReadOnlyList<(Picture Look, string Landing)> showList = [];

    /// <summary>Where a thing waits above the crate, and where it comes from.</summary>
    public Vector2 itemShowPos, itemHidePos;

    private int _next;

    /// <summary>Whether each thing has been taken once.</summary>
    public bool HasGivenAll { get; private set; }

    /// <summary>What waits to be taken.</summary>
    public LoosePiece? Item { get; private set; }

    /// <summary>Told of each thing that the child lets go of over the belt: how it looks, how it sounds when it lands, and where it is.</summary>
    public event Action<Picture, string, Vector3>? HandedOver;

    protected override void OnCreate() => crate.LocalPosition -= new Vector3(0, Below, 0);

    /// <summary>The crate comes from below.</summary>
    public Task ShowBox(CancellationToken token) => crate.MoveLocalYTo(itemHidePos.Y, ComeSeconds).Finished(token);

    /// <summary>The next thing comes up.</summary>
    public async Task ShowItem(CancellationToken token)
    {
        var (look, landing) = showList[_next++ % showList.Count];
        var node = Node.Picture(look, itemHidePos, Size, Order).Node;
        node.Area(new(Size + 20));
        // Only what has come up can be taken.
        await node.MoveLocalTo(itemShowPos, RiseSeconds).Ease(Ease.OutBack).Finished(token);
        var item = Item = node.Add<LoosePiece>();
        item.Sounds("", E0362_SoundKey.down);
        item.Settled += () =>
        {
            SoundLoader.PlaySfxFromKey(E0362_SoundKey.waterpop);
            Item = null;
            HasGivenAll = _next >= showList.Count;
            var place = node.Position;
            item.Leave();
            node.Destroy();
            HandedOver?.Invoke(look, landing, place);
        };
    }
}
