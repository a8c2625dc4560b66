namespace Tovana.Contents.Coding.C0064;

/// <summary>A puddle, or a berry among its leaves.</summary>
public sealed class Find : Component
{
    private const float BerryHeight = 88, FlightSeconds = 0.45f, GrowSeconds = 0.4f;

    private SpriteRenderer? _berry;
    private Vector3 _home;

    public EFind Kind { get; private set; }

    /// <summary>What should be done there.</summary>
    public EBlock Wants => Kind == EFind.Puddle ? EBlock.Jump : EBlock.Eat;

    public static Find Add(Node parent, EFind kind, Vector2 at)
    {
        var node = new Node($"{kind}", parent) { LocalPosition = new(at, 0) };
        return node.Add<Find>(own =>
        {
            own.Kind = kind;
            node.Picture(kind == EFind.Puddle ? WayPictures.Puddle : WayPictures.Leaves, kind == EFind.Puddle ? default : new(0, 30), order: 4);
            if (kind == EFind.Berry)
                own._berry = node.Picture(Pictures.Get("strawberry"), new(0, 62), BerryHeight, order: 5);
        });
    }

    /// <summary>The berry is picked, and eaten.</summary>
    public async Task Eat(Vector3 beak, CancellationToken token)
    {
        var berry = _berry!.Node;
        _berry.SortingOrder = 40;
        berry.ScaleTo(0.5f, FlightSeconds);
        await berry.JumpTo(beak, 40, FlightSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(Scripts.C0064_SoundKey.Munch);
        berry.IsSwitchedOn = false;
    }

    /// <summary>A new berry grows where one was eaten.</summary>
    public void Renew()
    {
        if (_berry is not { Node: { IsSwitchedOn: false } berry })
            return;
        (berry.IsSwitchedOn, berry.LocalPosition, _berry.SortingOrder) = (true, _home, 5);
        berry.ScaleTo(1, GrowSeconds).From(new(0.2f)).Ease(Ease.OutBack);
        SoundLoader.PlaySfxFromKey(Scripts.C0064_SoundKey.Grow);
    }

    protected override void OnCreate() => _home = _berry?.Node.LocalPosition ?? default;
}
