namespace Tovana.Contents.Coding.C0461;

/// <summary>Follows somebody, and lets a sprout grow at every other step.</summary>
public sealed class SproutTrail : Component
{
    /// <summary>How far behind the other one it goes.</summary>
    public const float Behind = -50;

    private const float Apart = 75, Height = 62, GrowSeconds = 0.5f;

    private readonly List<Node> _sprouts = [];
    private Vector3? _last;

    public static SproutTrail Add(Node stage) => new Node("sprout trail", stage).Add<SproutTrail>();

    /// <summary>The path was wrong: nothing has grown there.</summary>
    public void Clear()
    {
        _sprouts.ForEach(static sprout => sprout.Destroy());
        _sprouts.Clear();
    }

    /// <summary>It comes back at the beginning of the path.</summary>
    protected override void OnEnable() => _last = null;

    protected override void OnLateUpdate()
    {
        _last ??= Node.Position;
        if (Vector3.Distance(_last.Value, Node.Position) < Apart)
            return;
        _last = Node.Position;
        Grow();
    }

    private void Grow()
    {
        SoundLoader.PlaySfxFromKey(C0461_SoundKey.C0461SproutGrow);
        var side = _sprouts.Count % 2 == 0 ? 70 : 26;
        var sprout = Node.Parent!.Picture(Pictures.Get("seedling"), Node.Position.AsVector2() + new Vector2(0, side), Height, order: 22).Node;
        sprout.ScaleTo(1, GrowSeconds).From(default).Ease(Ease.OutBack);
        _sprouts.Add(sprout);
    }
}
