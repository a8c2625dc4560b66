namespace Tovana.Contents.Math.MO643;

/// <summary>Whoever would rather write the number with a finger finds a pad behind the pencil, in place of the keys.</summary>
public sealed class MO643_LineRender : Component, IKnowsNextMoves
{
    private const float ChangeSize = 0.75f;

    private static readonly Vector2 s_area = new(512, 316);

    private PlavoDigitInputController _input = null!;
    private HandWrite_Write _pad = null!;
    private Node _keys = null!, _pencil = null!, _eraser = null!, _done = null!;

    /// <summary>Whether something is written that is still to be read.</summary>
    public bool IsWritten => _pad.Node.IsSwitchedOn && _pad.IsWrite;

    /// <param name="input">What the number is entered into.</param>
    /// <param name="at">The middle of its keys.</param>
    public static void Add(PlavoDigitInputController input, Vector2 at) => input.Node.Add<MO643_LineRender>(own =>
    {
        (own._input, own._pad) = (input, input.Node.Pad(at + new Vector2(-171, 22), s_area, Colors.Blue));
        (own._keys, own._pencil, own._eraser, own._done) = input.Node.WritingButtons(at + new Vector2(466, 0), at + new Vector2(155, 0), at + new Vector2(300, 0));
        own._keys.LocalScale = own._pencil.LocalScale = new(ChangeSize);
    });

    // The boxes show the answer, and its keys swell one after the other.
    bool IKnowsNextMoves.HelpsByItself => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        !_pad.Node.IsSwitchedOn || Interact.Above(Node) is { CanInteractAndNotInteracting: false } ? []
        : [_pad.IsWrite ? new Move.Tap(_done) : new Move.Write($"{_input.CorrectNumber}", _pad.paint.Node)];

    /// <summary>From now on the pad shows how the answer is written.</summary>
    public void Guide() => _pad.Show($"{_input.CorrectNumber}", isGuide: true);

    protected override void OnCreate()
    {
        WhenTapped(_pencil, HandWriting_SoundKey.c0161_07_bigfinger, () => Show(isPad: true));
        WhenTapped(_keys, HandWriting_SoundKey.c0161_07_bigfinger, () => Show(isPad: false));
        WhenTapped(_eraser, HandWriting_SoundKey.e0363_eraser_2, Wipe);
        WhenTapped(_done, HandWriting_SoundKey.c0161_07_bigfinger, Judge);
        Show(isPad: false);
    }

    private void WhenTapped(Node button, string sound, Action call)
    {
        var touch = button.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact.Above(Node) is { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            SoundLoader.PlaySfxFromKey(sound);
            Interact.Above(Node)?.ClickInteraction();
            call();
        };
    }

    private void Show(bool isPad)
    {
        _pad.Clear();
        _input.inputField.ClearValue();
        foreach (var part in new[] { _pad.Node, _keys, _eraser, _done })
            part.IsSwitchedOn = isPad;
        foreach (var part in new[] { _input.numberSelector.Node, _pencil })
            part.IsSwitchedOn = !isPad;
    }

    /// <summary>What was read of the pad has gone from there, and stands in the boxes.</summary>
    private void Wipe()
    {
        if (_pad.IsWrite)
            _pad.Clear();
        else
            _input.inputField.ClearValue();
    }

    /// <summary>Shaky digits are read with patience, be it the whole number or only the next digit.</summary>
    private string Read()
    {
        var (answer, there) = ($"{_input.CorrectNumber}", $"{_input.inputField.EnteredValue}");
        var next = there.Length < answer.Length && answer.StartsWith(there, StringComparison.Ordinal) ? answer[there.Length] : answer[0];
        return _pad.Read(isSign: false, answer) is { Length: > 0 } all ? all : _pad.Read(isSign: false, $"{next}");
    }

    /// <summary>What can't be read is no mistake.</summary>
    private void Judge()
    {
        var number = Read();
        var why = _pad.IsWrite ? _pad.WhyNoNumber(number) ?? HandWriting_SoundKey.cantRead : HandWriting_SoundKey.kr_mn644_na2_18;
        _pad.Clear();
        if (number.Length == 0 || !_input.Enter(number))
            SoundLoader.PlayFromKey(why);
    }
}
