namespace Tovana.Contents.Exp.E1362;

/// <summary>Something in the house that needs power.</summary>
public sealed class HomeMachine : Component
{
    private const float Trembling = 3, TremblesASecond = 9;

    /// <summary>What it looks like when it is off and on.</summary>
    public Picture off = null!, on = null!;

    /// <summary>Whether it trembles while it runs.</summary>
    public bool trembles;

    /// <summary>The key of what is heard when it begins to run.</summary>
    public string sound = "";

    private Vector3 _place;

    public bool IsOn
    {
        get;
        set
        {
            field = value;
            var renderer = Node.Get<SpriteRenderer>()!;
            renderer.Sprite = new Sprite(value ? on : off) { PixelsPerUnit = renderer.Sprite!.PixelsPerUnit };
        }
    }

    protected override void OnCreate() => _place = Node.LocalPosition;

    protected override void OnUpdate()
    {
        if (trembles)
            Node.LocalPosition = _place + (IsOn ? new Vector3(Trembling * MathF.Sin((float)(Game.Clock.Time * TremblesASecond * MathF.Tau)), 0, 0) : default);
    }
}
