namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>
/// A sum in a row or in columns, whose answer is found digit by digit, the ones first. The digits that lead to the one that is asked for
/// shine yellow.
/// </summary>
public sealed class MO671_TypeItem : Component
{
    private const float FadeSeconds = 0.5f, FoundSize = 1.2f, PulseSeconds = 0.7f, MostSize = 1.5f;
    private const int Order = 100;

    private readonly List<(TrovikNumber Tile, SpriteRenderer Light)> _digits = [];
    private TrovikNumberAnswerBox[] _answers = [];

    public MO686_QuizInfo Sum { get; private set; } = null!;

    private string Answer => $"{Sum.Answer}";

    /// <summary>Which digit of the answer is asked for; 0 are the ones.</summary>
    public int answerIndex { get; private set; }

    /// <summary>Whether all digits are found.</summary>
    public bool IsDone => answerIndex == _answers.Length;

    /// <summary>The digit that is right now.</summary>
    public string Expected { get; private set; } = "";

    /// <summary>Where the digit stands that is asked for.</summary>
    public Node GetAnswerObj() => _answers[answerIndex].Node;

    /// <summary>Puts a sum on a board, as large as its room allows, and still unseen.</summary>
    public static MO671_TypeItem Add(Node parent, MO686_QuizInfo sum, Rect room)
    {
        var panel = new Node(sum.expression, parent) { LocalPosition = new(room.Center, 0) }.Add<MO671_TypeItem>();
        panel.Sum = sum;
        var text = $"{sum.expression} = {sum.Answer}";
        if (sum.isVerticalExpression)
        {
            var column = panel.Node.SumColumn(text, Vector2.Zero, order: Order);
            panel.Lay(column.Questions, column.Answers);
        }
        else
        {
            var line = panel.Node.SumLine(text, Vector2.Zero, splitsAnswer: true, order: Order, stands: false);
            panel.Lay(line.Questions, line.Answers);
        }
        var size = panel.Node.FindAll<SpriteRenderer>().Aggregate(Vector2.Zero, static (most, part) => Vector2.Max(most, part.Bounds.Size));
        panel.Node.LocalScale = new(MathF.Min(MostSize, MathF.Min(room.Width / size.X, room.Height / size.Y)));
        panel.Node.ExFadeActive(false, 0);
        return panel;
    }

    public Tween FadeOn(bool fade) => Node.ExFadeActive(fade, FadeSeconds);

    /// <summary>Asks for the next digit. Where ones can't be found alone, the tens shine, too.</summary>
    public void QuizItemSet()
    {
        Expected = Answer[^(answerIndex + 1)..][..1];
        AllLineColorSet(true);
        CurrentNumberSet("");
        Pulse(GetAnswerObj());
    }

    /// <summary>Shows what the child has typed, or the question mark.</summary>
    public void CurrentNumberSet(string typed)
    {
        for (var place = answerIndex; place < _answers.Length; place++)
            Write(place, place == answerIndex ? typed : "");
    }

    /// <summary>Shows the right digit, and goes on to the next one.</summary>
    public void AnswerNumberSet()
    {
        Write(answerIndex, Expected);
        Pulse(GetAnswerObj());
        AllLineColorSet(false);
        answerIndex++;
    }

    private void Write(int place, string digit)
    {
        var number = _answers[place];
        number.Write(digit.Length > 0 ? digit : "0", number.Digit);
        number.Show(digit.Length > 0 ? TileLook.Marked : place == answerIndex ? TileLook.Asked : TileLook.Empty);
    }

    /// <summary>The digits of a column shine as long as it is asked for, and so does the place of the answer: what is typed there isn't judged yet.</summary>
    private void AllLineColorSet(bool isQuestion)
    {
        _answers[answerIndex].stroke!.Node.IsSwitchedOn = isQuestion;
        var value = answerIndex == 0 || !_digits.Exists(static digit => digit.Tile.digit == 10) ? 1 : 10;
        foreach (var (tile, light) in _digits)
        {
            var isMeant = isQuestion && (Sum.CrossesTen || tile.digit == value);
            tile.Show(tile.Text, isMeant ? TileLook.Marked : TileLook.Plain);
            light.Node.IsSwitchedOn = isMeant;
        }
    }

    private void Lay(IReadOnlyList<TrovikNumberQuestionBox> terms, IEnumerable<TrovikNumberAnswerBox> answers)
    {
        var light = Things.Halo(TrovikNumber.Width, TrovikNumber.Height);
        foreach (var tile in terms.SelectMany(static term => term.Numbers))
            _digits.Add((tile, tile.Node.Picture(light, Vector2.Zero, order: Order - 1)));
        _answers = [.. answers.Reverse()];
        AllLineColorSet(false);
    }

    private static void Pulse(Node digit) => Staticfunction_Fennik.TweenZeroDavi(digit, FoundSize, PulseSeconds);
}
