namespace Tovana.Modules.Pabbo;

/// <summary>Starts one of the short motions of a thing, or of what lies below it, now and then, so that it never does the same twice in a row for long.</summary>
public sealed class PabboAnimateCombine : Component
{
    /// <summary>How many seconds it rests between them, at least and at most.</summary>
    public Vector2 delay_range = new(1, 3);

    private PabboAnimate? _current;
    private float _delay;

    /// <summary>Starts one at once: something has touched the thing.</summary>
    public void ON()
    {
        OFF();
        if (Node.FindAll<PabboAnimate>(Among.Active).ToArray() is not { Length: > 0 } all)
            return;
        _current = Game.Random.Pick(all);
        _current.ON();
    }

    public void OFF()
    {
        _current?.OFF();
        _current = null;
    }

    protected override void OnStart() => _delay = Game.Random.Range(0, delay_range.Y - delay_range.X);

    protected override void OnUpdate()
    {
        if (_current is { Enabled: true })
            return;
        if (_current is not null)
            (_current, _delay) = (null, Game.Random.Range(delay_range.X, delay_range.Y));
        _delay -= Game.Clock.Step;
        if (_delay <= 0)
            ON();
    }
}
