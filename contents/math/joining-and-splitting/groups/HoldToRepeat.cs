namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A button that has to be tapped again and again goes on by itself while a finger rests on it.</summary>
public sealed class HoldToRepeat : Component, IPointerDown, IPointerUp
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

    public void OnPointerDown(PointerEvent pointer) => (_left, WasHeld) = (FirstSeconds, false);

    public void OnPointerUp(PointerEvent pointer) => _left = null;

    protected override void OnUpdate()
    {
        if (_left is null || (_left -= Game.Clock.Step) > 0 || !isOpen())
            return;
        (_left, WasHeld) = (NextSeconds, true);
        repeat();
    }
}
