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
        WhenTapped(_eraser, HandWriting_SoundKey.e0363_eraser_2, _pad.Clear);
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

    private void Judge()
    {
        var number = _pad.Read(isSign: false);
        var whyNot = _pad.IsWrite ? _pad.WhyNoNumber(number) : HandWriting_SoundKey.kr_mn644_na2_18;
        _pad.Clear();
        _input.Enter(number);
        if (number == $"{_input.CorrectNumber}")
            return;
        // A pen may be misread: the child is helped, but its record keeps only what it typed.
        Node.FindAbove<StageBase>()!.StageResult!.wrongCount.Value--;
        if (whyNot is not null)
            SoundLoader.PlayFromKey(whyNot);
    }
}
