namespace Tovana.Contents.Coding.C1065;

/// <summary>A heap of soil that is dug away, or a rock that breaks into pieces. Both leave a trace.</summary>
public sealed class C1065_Object : WayThing
{
    private const float ShrinkSeconds = 0.25f, GrowSeconds = 0.5f;

    /// <summary>The seconds before each blow, and what is left of its size after it.</summary>
    private static readonly (float Seconds, float Width, float Height)[] s_blows = [(0.5f, 0.95f, 0.7f), (0.45f, 0.85f, 0.4f), (0.45f, 0.3f, 0)];

    private Node _whole = null!, _rest = null!;
    private ParticleSystem _pieces = null!;

    public C1065ObjectType Type { get; private set; }

    public override (Enum Condition, Enum Tool) Needs => (Type, Type == C1065ObjectType.Soil ? C1065CommandType.Shovel : C1065CommandType.Hammer);

    public static C1065_Object Add(Node parent, C1065ObjectType type, Color soil, Vector2 at)
    {
        var node = new Node($"{type}", parent) { LocalPosition = new(at, 0) };
        return node.Add<C1065_Object>(own =>
        {
            own.Type = type;
            // It stands on its lower edge, and shrinks down to it.
            own._whole = new Node("whole", node);
            var look = type == C1065ObjectType.Soil ? DigPictures.Heap(soil) : DigPictures.Rock;
            own._whole.Picture(look, new(0, (look.Size.Y / 2) - 8), order: 12);
            own._rest = node.Picture(type == C1065ObjectType.Soil ? DigPictures.Hole(soil) : DigPictures.Rubble, default, order: 3).Node;
            own._pieces = node.Effect(DigPictures.Pieces(type == C1065ObjectType.Soil ? soil : DigPictures.Stone));
        });
    }

    public override async Task Yield(CancellationToken run)
    {
        foreach (var (seconds, width, height) in s_blows)
        {
            await Wait.Seconds(seconds, run);
            Strike(Type == C1065ObjectType.Soil ? C1065_SoundKey.Shovel : C1065_SoundKey.Hammer);
            _whole.ScaleTo(new Vector3(width, height, 1), ShrinkSeconds);
        }
        _rest.IsSwitchedOn = true;
    }

    public override void Refuse()
    {
        SoundLoader.PlaySfxFromKey(Type == C1065ObjectType.Soil ? C1065_SoundKey.HammerWrong : C1065_SoundKey.ShovelWrong);
        if (Type == C1065ObjectType.Soil)
            _pieces.PlayOnce(Node.Position);
        base.Refuse();
    }

    public override void Renew()
    {
        _rest.IsSwitchedOn = false;
        _whole.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack);
    }

    protected override void OnCreate() => _rest.IsSwitchedOn = false;

    private void Strike(string sound)
    {
        SoundLoader.PlaySfxFromKey(sound);
        _pieces.PlayOnce(Node.Position + new Vector3(0, 50, 0));
    }
}
