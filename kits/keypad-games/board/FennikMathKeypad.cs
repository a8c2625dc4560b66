namespace Tovana.Contents.Math.Fennik;

/// <summary>Ten digits, an eraser and a tick. The keypad comes up from below the screen whenever a number is asked for.</summary>
public sealed class FennikMathKeypad : Component
{
    private const float PulseSize = 1.2f, PopSeconds = 0.7f, SecondsToFinish = 5, SecondsOfANumber = 2;

    private static readonly EButtonType[] s_digits = [.. Enumerable.Range(0, 10).Cast<EButtonType>()];

    private readonly List<Tween> _hints = [];
    private PlavoNumberSelector _keys = null!;
    private Action<string>? _show;
    private Func<string, bool> _isRight = static _ => false;
    private bool _isDone, _wasRefused;
    private double _typedAt;

    public float showPosY, hidePosY, slideSeconds = 1;

    /// <summary>So large keys get that lead on.</summary>
    public float hintSize = PulseSize;

    /// <summary>The key of what is said to whoever types one more digit than there is room for; empty where the keys that lead on say enough.</summary>
    public Func<string, string> whyTooMuch = static _ => "";

    /// <summary>The key of what is said to whoever types a number of two digits where there is room for one, unless the second is right.</summary>
    public string justOne = KeypadGameSound.OneNumber;

    /// <summary>The key of what is said to whoever types just these two digits there, though the second may be right; null where nothing is known of them.</summary>
    public Func<string, string?> whyTwo = static _ => null;

    /// <summary>How many digits the number has that is asked for; 0 for none.</summary>
    public int ClickableCount { get; private set; }

    /// <summary>What the child has typed so far.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Whether enough is typed, so that only <see cref="Last"/> is missing.</summary>
    public bool IsFull => ClickableCount > 0 && IsEnough;

    /// <summary>Whether the child knows how to type: it has heard that, or has done it.</summary>
    public bool IsExplained { get; private set; }

    public Node Tick => _keys.GetButton(EButtonType.Confirm);

    /// <summary>What is missing where enough is typed, and the line that says so: the tick, or the eraser if a better digit has found no room.</summary>
    public (Node Key, string Line) Last => _wasRefused ? (_keys.GetButton(EButtonType.Erase), KeypadGameSound.EraseFirst) : (Tick, KeypadGameSound.TouchTick);

    private bool IsEnough => Typed.Length >= ClickableCount;

    /// <summary>Whether more digits can make the right number of these.</summary>
    private bool IsBegun
    {
        get
        {
            var missing = ClickableCount - Typed.Length;
            return Enumerable.Range(0, (int)System.Math.Pow(10, missing)).Any(end => _isRight(Typed + $"{end}".PadLeft(missing, '0')));
        }
    }

    /// <summary>Puts it below the screen; it will come up to this place.</summary>
    public static FennikMathKeypad Add(Node parent, Vector2 at, Color? color = null, int rows = 2, float size = 1.25f)
    {
        const float Below = 420;
        var keypad = new Node("keypad", parent) { LocalPosition = new(at.X, at.Y - Below, 0), LocalScale = new(size) }.Add<FennikMathKeypad>();
        (keypad.showPosY, keypad.hidePosY) = (at.Y, at.Y - Below);
        keypad._keys = PlavoNumberSelector.Add(keypad.Node, Vector2.Zero, color, order: 200, rows: rows);
        keypad._keys.Clicked += keypad.Press;
        return keypad;
    }

    /// <summary>It comes up, and nothing is typed.</summary>
    public Tween Show()
    {
        Write("");
        return Slide(showPosY);
    }

    public Tween Hide() => Slide(hidePosY);

    /// <summary>Waits until the child has typed a number of so many digits and says that it is done. Each digit is shown as it is typed.</summary>
    /// <param name="isRight">Whether the number that stands there is the one that is asked for.</param>
    public async Task<string> Read(int digits, Func<string, bool> isRight, Action<string> show)
    {
        (ClickableCount, _isRight, _show, _isDone) = (digits, isRight, show, false);
        Write("");
        await Wait.Until(() => _isDone, Lifetime.Token);
        (ClickableCount, _show) = (0, null);
        return Typed;
    }

    /// <summary>Says a line about typing, while the digits swell, and then the tick: whoever has typed or answered meanwhile needs no more of that.</summary>
    public async Task Explain(string line)
    {
        IsExplained = true;
        var third = SoundLoader.PlayFromKey(line) / 3;
        await Wait.Seconds(third, Lifetime.Token);
        if (Typed.Length == 0)
            Swell(s_digits);
        await Wait.Seconds(third, Lifetime.Token);
        if (SoundLoader.IsSaying(line))
            Swell(EButtonType.Confirm);
        await Wait.Seconds(third, Lifetime.Token);
    }

    /// <summary>The key that leads to a number.</summary>
    public Node NextButton(string number) => _keys.NextButton(Typed, number);

    /// <summary>Wrong numbers that a child could type, as long as nothing is typed.</summary>
    public IEnumerable<Move> Mistakes(string number) => Typed.Length == 0 ? _keys.Mistakes(number) : [];

    /// <summary>Lets swell what leads on: the digits as long as more should follow, then eraser and tick.</summary>
    public void FocusAllButtons() => Swell(!IsFull ? s_digits : [EButtonType.Erase, EButtonType.Confirm]);

    private void Swell(params IEnumerable<EButtonType> keys)
    {
        foreach (var key in keys)
            _hints.Add(Staticfunction_Fennik.GuideScaleYoYo(_keys.GetButton(key), hintSize));
    }

    private void Press(EButtonType key)
    {
        if (ClickableCount == 0)
            return;
        // Who has found a key needs no more hints.
        _hints.ForEach(static hint => hint.Kill());
        _hints.Clear();
        switch (key)
        {
            case EButtonType.Erase when Typed.Length > 0:
                SoundLoader.PlayFromKey(KeypadGameSound.e0363_eraser_2);
                Write("");
                break;
            case EButtonType.Confirm when IsEnough:
                SoundLoader.PlayFromKey(KeypadGameSound.t0002_02_touch);
                (_isDone, IsExplained) = (true, true);
                break;
            case <= EButtonType.No9 when !IsEnough:
                SoundLoader.PlayFromKey(KeypadGameSound.t0002_02_touch);
                Write(Typed + (int)key);
                _keys.GetButton(key).Pulse(PulseSize, PopSeconds);
                AskForTick(_typedAt).Forget();
                break;
            default:
                SoundLoader.PlayFromKey(KeypadGameSound.t0002_02_touch);
                _wasRefused = IsEnough && IsBetter(key);
                if (_wasRefused)
                {
                    Swell(EButtonType.Erase);
                    SoundLoader.PlayFromKeyIfNotSaying(WhyNoRoom(key));
                }
                else
                {
                    FocusAllButtons();
                    if (key == EButtonType.Confirm)
                        SoundLoader.PlayFromKeyIfNonePlaying(Typed.Length == 0 ? KeypadGameSound.TypeFirst : IsBegun ? KeypadGameSound.OneMoreDigit : KeypadGameSound.LargerNumber);
                    else if (key <= EButtonType.No9 && whyTooMuch($"{Typed}{(int)key}") is { Length: > 0 } why)
                        SoundLoader.PlayFromKeyIfNotSaying(why);
                    else if (IsFull && Typed[^1] != (char)('0' + key))
                        SoundLoader.PlayFromKeyIfNonePlaying(KeypadGameSound.TouchTick);
                }
                break;
        }
    }

    /// <summary>Whoever types a number of two digits where there is room for one hears that; all others hear of the eraser.</summary>
    private string WhyNoRoom(EButtonType key) => ClickableCount > 1 || Game.Clock.Time > _typedAt + SecondsOfANumber ? KeypadGameSound.EraseFirst
        : whyTwo($"{Typed}{(int)key}") ?? (_isRight($"{(int)key}") ? KeypadGameSound.EraseFirst : justOne);

    /// <summary>Many type their number, and wait for what comes of it.</summary>
    /// <param name="typedAt">When the last digit was typed: another one needs its own time.</param>
    private async Task AskForTick(double typedAt)
    {
        await Wait.Seconds(SecondsToFinish, Lifetime.Token);
        if (typedAt != _typedAt || !IsFull || _wasRefused)
            return;
        Swell(EButtonType.Confirm);
        SoundLoader.PlayFromKeyIfNonePlaying(KeypadGameSound.TouchTick);
    }

    /// <summary>
    /// Whoever types a better number has to wipe away the old one first: the tick judges what stands there. There is none that is better than the right
    /// one, and who touches a digit twice means the same.
    /// </summary>
    private bool IsBetter(EButtonType key) => key <= EButtonType.No9 && !_isRight(Typed) && Typed[^1] != (char)('0' + key);

    /// <summary>The keys of the digits stay lit.</summary>
    private void Write(string typed)
    {
        (Typed, _wasRefused, _typedAt) = (typed, false, Game.Clock.Time);
        foreach (var key in s_digits)
            _keys.GetButton(key).Get<SpriteRenderer>()!.Color = typed.Contains((char)('0' + key)) ? Colors.Yellow : Color.White;
        _show?.Invoke(typed);
    }

    private Tween Slide(float y)
    {
        Game.Tweens.Kill(Node);
        return Node.MoveLocalYTo(y, slideSeconds);
    }
}
