namespace Tovana.Engine;

/// <summary>Buttons or keys: which are held, and which changed in this frame. One that went down and up at once did both.</summary>
internal struct Switches
{
    private int _held, _wentDown, _wentUp;

    public readonly bool IsHeld(int number) => Has(_held, number);
    public readonly bool WentDown(int number) => Has(_wentDown, number);
    public readonly bool WentUp(int number) => Has(_wentUp, number);

    public void BeginFrame() => (_wentDown, _wentUp) = (0, 0);

    public void Press(int number)
    {
        _held |= 1 << number;
        _wentDown |= 1 << number;
    }

    public void Release(int number)
    {
        _held &= ~(1 << number);
        _wentUp |= 1 << number;
    }

    private static bool Has(int set, int number) => (set & (1 << number)) != 0;
}
