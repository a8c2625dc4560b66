namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// A button that has to be tapped again and again goes on by itself while a finger rests on it. It only watches the finger: so it counts as touched, as everywhere,
/// when somebody carries it off to where its things go.
/// </summary>
public sealed class HoldToRepeat : Component
{
    /// <summary>Little fingers are slow: whoever only taps lets go sooner.</summary>
    private const float FirstSeconds = 1;

    private const float NextSeconds = 0.5f;

    /// <summary>What each further tap would do, and whether it would be right now.</summary>
    public Action repeat = null!;
    public Func<bool> isOpen = null!;

    private float? _left;

    /// <summary>Whether the finger that was on it last has held it: letting go is no tap then.</summary>
    public bool WasHeld { get; private set; }

    private bool IsUnderFinger => Game.Input.Events?.NodeAt(Game.Input.Position)?.IsBelow(Node) == true;

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown() && IsUnderFinger)
            (_left, WasHeld) = (FirstSeconds, false);
        else if (!Game.Input.IsDown())
            _left = null;
        if (_left is null || (_left -= Game.Clock.Step) > 0 || !isOpen())
            return;
        (_left, WasHeld) = (NextSeconds, true);
        repeat();
    }
}
