namespace Tovana.Contents.Exp.E1362;

/// <summary>Something in the house that needs power.</summary>
public sealed class HomeMachine : Component
{
    private const float Trembling = 3, TremblesASecond = 9, OpenSeconds = 1.2f;

    /// <summary>What it looks like when it is off and on.</summary>
    public Picture off = null!, on = null!;

    /// <summary>What it looks like for a moment first, if it is opened to be switched on.</summary>
    public Picture? opened;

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
            Show(value ? opened ?? on : off);
            if (value && opened is not null)
                Close().Forget();
        }
    }

    protected override void OnCreate() => _place = Node.LocalPosition;

    private void Show(Picture look)
    {
        var renderer = Node.Get<SpriteRenderer>()!;
        renderer.Sprite = new Sprite(look) { PixelsPerUnit = renderer.Sprite!.PixelsPerUnit };
    }

    private async Task Close()
    {
        await Wait.Seconds(OpenSeconds, Lifetime.Token);
        if (IsOn)
            Show(on);
    }

    protected override void OnUpdate()
    {
        if (trembles)
            Node.LocalPosition = _place + (IsOn ? new Vector3(Trembling * MathF.Sin((float)(Game.Clock.Time * TremblesASecond * MathF.Tau)), 0, 0) : default);
    }
}
