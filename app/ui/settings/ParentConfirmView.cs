using System.Globalization;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

/// <summary>Asks for a product that a child of this age does not know yet. A wrong answer may be followed by any number of others.</summary>
public sealed class ParentConfirmView : Component, IDisposable, ITakesLetters
{
    private const int LongestAnswer = 2, Columns = 3, LowestFactor = 3, HighestFactor = 9;
    private const float AnswerResponseFailLifeTime = 3, FadeSeconds = 0.5f, ReactionSeconds = 0.3f;
    private const float KeySize = 148, KeyStep = 168, SlotWidth = 190, SlotHeight = 140;

    private static readonly Vector2 s_boxSize = new(1200, 800);
    private static readonly Color s_line = Color.Rgb(0xFF9240), s_wrong = Color.Rgb(0xFC4848), s_right = Palette.Green.Darker(0.2f);

    private Image _line = null!;
    private TextGraphic _question = null!, _typed = null!, _response = null!;
    private Button _confirm = null!;
    private Node _delete = null!;
    private SkeletonGraphic _friend = null!;
    private string _answer = "";
    private int _expected;
    private bool _isWrong;
    private Sequence? _fading;

    /// <summary>Tells after each answer whether it was right.</summary>
    public Subject<bool> IsComplete { get; } = new();

    /// <summary>Builds the question in the middle of a parent.</summary>
    public static ParentConfirmView Create(Component parent)
    {
        var box = parent.Panel(Palette.Paper, 64, "ParentConfirmView").Place(new(0.5f), size: s_boxSize);
        box.HasShadow = true;
        var view = box.Node.Add<ParentConfirmView>();
        view.Build(box);
        view.ParentConfirmReset();
        return view;
    }

    /// <summary>Asks with a way out; two right answers in a row lead on. Whoever can't read hears that it is no game.</summary>
    public static void Ask(Canvas canvas, Action answered, Action close)
    {
        var view = Create(canvas);
        var isProved = false;
        view.IsComplete.Subscribe(isRight =>
        {
            if (isRight && isProved)
            {
                answered();
                return;
            }
            // Whoever tries all numbers hits one now and then, but not two in a row.
            isProved = isRight;
            if (!isRight)
                return;
            view.ParentConfirmReset();
            view.Respond("AppSettingLockAnswerResponseNext", s_right);
        }).AddTo(view);
        QuestionBox.AddClose(view.Node.Get<Image>()!, close);
        PopupCanvas.Pop(view.Node.Get<Image>()!);
        view.AskAloud("ForGrownUps").Forget();
    }

    /// <summary>Asks anew.</summary>
    public void ParentConfirmReset()
    {
        var (first, second) = (Factor(), Factor());
        // What was right just now would be right again.
        while (first * second == _expected)
            second = Factor();
        (_expected, _question.Text) = (first * second, $"{first} × {second} =");
        Clear();
        Game.Input.Events?.Select(Node);

        // Doubles and what is times one can be counted on the fingers.
        static int Factor() => RandomUtil.RandomInt(HighestFactor - LowestFactor + 1) + LowestFactor;
    }

    public void Show() => Node.IsSwitchedOn = true;

    public void Hide() => Node.IsSwitchedOn = false;

    public void OnSelect() { }

    public void Dispose() => IsComplete.Dispose();

    /// <summary>A keyboard serves as well as the keys on the screen.</summary>
    protected override void OnUpdate()
    {
        if (Game.Input.Events?.Selected != Node)
            return;
        foreach (var letter in Game.Input.Typed)
        {
            if (letter == '\b')
                Clear();
            else if (char.IsAsciiDigit(letter))
                Type($"{letter}");
        }
        if (Game.Input.WentDown(Key.Enter) && _confirm.Interactable)
            Confirm();
    }

    private void Build(Image box)
    {
        var words = Game.Locales;
        Line(box, words.Text("AppSettingLockMainTitle"), 58, 290, 90).Style = new() { Font = Fonts.Bold, Size = 58, Color = UiNodes.Ink, Shrinks = true };
        Line(box, words.Text("AppSettingLockSubTitle"), 34, 215, 60);
        _question = box.Text("", 100).Place(new(0.5f), new(-370, 90), new(330, SlotHeight));
        _question.Style = _question.Style with { Font = Fonts.Bold, Wraps = false };
        var slot = box.Panel(Color.White, 36, "Answer").Place(new(0.5f), new(-100, 90), new(SlotWidth, SlotHeight));
        _line = slot.Panel(s_line, 5, "Line").Place(new(0.5f, 0), new(0, 14), new(SlotWidth - 60, 10));
        _typed = slot.Text("", 92, Palette.Violet).Fill(bottom: 14);
        _typed.Style = _typed.Style with { Font = Fonts.Bold };
        _response = Line(box, "", 36, -20, 60);
        _friend = box.Friend(Cast.Dozo, "idle", new(0.5f, 0), new(-260, 36), 0.78f);

        for (var i = 0; i < 9; i++)
            AddKey(box, $"{i + 1}", i);
        _delete = AddSign(box, Icons.Back, Palette.Orange, 9, Clear).Node;
        AddKey(box, "0", 10);
        _confirm = AddSign(box, Icons.Confirm, Palette.Green, 11, Confirm).Node.Get<Button>()!;
    }

    private static TextGraphic Line(Image box, string text, float size, float y, float height)
    {
        var line = box.Text(text, size).Place(new(0.5f), new(-260, y), new(560, height));
        line.Style = line.Style with { Shrinks = true };
        return line;
    }

    private void AddKey(Image box, string digit, int place)
    {
        var key = box.Panel(Color.White, KeySize / 2, digit).Place(new(0.5f), PlaceOf(place), new(KeySize));
        key.HasShadow = true;
        key.Text(digit, 72).Fill().Style = new() { Font = Fonts.Bold, Size = 72, Color = UiNodes.Ink };
        key.TouchButton(() => Type(digit));
    }

    private static Image AddSign(Image box, Picture icon, Color color, int place, Action clicked) =>
        box.RoundButton(icon, color, KeySize + 20, clicked).Place(new(0.5f), PlaceOf(place), new(KeySize + 20));

    private static Vector2 PlaceOf(int key) => new(310 + (((key % Columns) - 1) * KeyStep), (1.5f - (key / Columns)) * KeyStep);

    private void Type(string digit)
    {
        if (_isWrong)
            Clear();
        if (_answer.Length >= LongestAnswer)
            return;
        React();
        Write(_answer + digit);
    }

    private void Confirm()
    {
        // Nothing typed, after a wrong answer, is another wrong one.
        var isRight = int.TryParse(_answer, NumberStyles.None, CultureInfo.InvariantCulture, out var given) && given == _expected;
        if (isRight)
            Approve();
        else
            Refuse();
        IsComplete.OnNext(isRight);
    }

    private void Approve()
    {
        Clear();
        React();
    }

    private void Refuse()
    {
        (_answer, _isWrong) = ("", true);
        _question.Node.SayNo().Unscaled();
        Respond("AppSettingLockAnswerResponseFail", s_wrong);
    }

    private void Respond(string key, Color color)
    {
        (_response.Text, _response.Style) = (Game.Locales.Text(key), _response.Style with { Color = color });
        _fading?.Kill();
        _fading = new Sequence(Node)
            .Then(_response.FadeTo(1, FadeSeconds)).With(_line.ColorTo(color, FadeSeconds))
            .Wait(AnswerResponseFailLifeTime - FadeSeconds)
            .Then(_response.FadeTo(0, FadeSeconds)).With(_line.ColorTo(s_line, FadeSeconds))
            .Unscaled();
    }

    private void Clear()
    {
        _fading?.Kill();
        _isWrong = false;
        (_response.Color, _line.Color) = (Color.White.WithAlpha(0), s_line);
        Write("");
    }

    private void Write(string answer)
    {
        _answer = _typed.Text = answer;
        _confirm.Interactable = answer.Length > 0;
        _delete.IsSwitchedOn = answer.Length > 0;
    }

    private void React()
    {
        _friend.State.Set(0, "correct");
        _friend.State.Add(0, "idle", loop: true, delay: ReactionSeconds);
    }
}
