namespace Tovana.Contents.Exp.E2061;

/// <summary>Something in the café that changes with each touch: a lamp goes on and off, a fridge opens and closes.</summary>
public sealed class E2061_ClickPlayObject : Component
{
    /// <summary>What it looks like after the first, the second ... touch, and the key of what is heard. Then all begins anew, unless it <see cref="ends"/>.</summary>
    public IReadOnlyList<(Picture Look, string Sound)> steps = [];

    /// <summary>Whether it stays as it is after the last step.</summary>
    public bool ends;

    /// <summary>What one sees, and can take, only while it is open.</summary>
    public List<E2061_Food> inside = [];

    private int _next;

    public bool IsOpen => _next > 0;

    /// <summary>Whether the child hasn't touched it yet.</summary>
    public bool IsNew { get; private set; } = true;

    public void Play()
    {
        IsNew = false;
        if (_next == steps.Count)
            return;
        var (look, sound) = steps[_next];
        _next = ends ? _next + 1 : (_next + 1) % steps.Count;
        var renderer = Node.Get<SpriteRenderer>()!;
        renderer.Sprite = new Sprite(look) { PixelsPerUnit = renderer.Sprite!.PixelsPerUnit };
        SoundLoader.PlaySfxFromKey(sound);
        foreach (var food in inside.Where(static food => !food.piece.IsDragging))
            food.Node.IsSwitchedOn = IsOpen;
    }
}
