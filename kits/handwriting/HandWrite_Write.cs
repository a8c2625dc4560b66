namespace Tovana.Modules.HandWriting;

/// <summary>The pad: it reads what is written on it, and shows how the answer is written.</summary>
public sealed class HandWrite_Write : Component
{
    private const float Pen = 26, ShareOfPad = 0.7f;
    private const int MostMarks = 4;
    private const string Counting = "1234567891011121314151617181920";

    public PaintSurface paint = null!;
    public SpriteRenderer number = null!;

    /// <summary>Whether there is anything on it.</summary>
    public bool IsWrite => paint.IsPainted;

    /// <summary>The key of why what was read here is no number; null when it is one.</summary>
    /// <param name="mostOnes">So many ones in a row can be a number. Whoever makes a line for each thing that it counts doesn't mean 11111.</param>
    /// <param name="wanted">The number that is asked for: whoever writes one of its digits upside down has counted right.</param>
    public string? WhyNoNumber(string read, string wanted = "", int mostOnes = 2) =>
        UpsideDown(read, wanted) is { } turned ? turned
        : IsLines(read, wanted, mostOnes) ? HandWriting_SoundKey.onlyLines
        : IsMore(read, wanted) ? HandWriting_SoundKey.justOneNumber
        : IsCounting(read, wanted) ? HandWriting_SoundKey.wholeCounting
        : read.Length > 0 ? null
        : WritingReader.ReadMirrored(paint.Texture).Length switch
        {
            // A shaky digit on its head is read as patiently as the right one.
            0 => UpsideDown(WritingReader.ReadNumber(paint.Texture, string.Concat(wanted.Select(OnItsHead))), wanted) ?? HandWriting_SoundKey.cantRead,
            1 => HandWriting_SoundKey.wrongWayRound,
            _ => HandWriting_SoundKey.oneWrongWayRound,
        };

    /// <summary>Whether whoever hears this reason sees how the answer is written.</summary>
    public static bool ShowsAnswer(string? whyNot) => whyNot is HandWriting_SoundKey.upsideDownNine or HandWriting_SoundKey.upsideDownSix;

    /// <summary>Whether it is a line for each thing that is counted. Two lines are an eleven, unless there are two things.</summary>
    public static bool IsLines(string read, string wanted, int mostOnes = 2) =>
        read.Length > 1 && read.Trim('1').Length == 0 && (read.Length > mostOnes || wanted == $"{read.Length}");

    /// <summary>Whether it is one number after the other, from one on: whoever counts to five doesn't mean 12345.</summary>
    private static bool IsCounting(string read, string wanted) => read.Length > Math.Max(2, wanted.Length) && Counting.StartsWith(read, StringComparison.Ordinal);

    /// <summary>Whether there is more than a number: a dot or a ring for each thing that is counted, or the whole sum.</summary>
    private bool IsMore(string read, string wanted) =>
        read.Trim('0').Length == 0 && WritingReader.MarksOn(paint.Texture) is > 2 and var marks && (marks > MostMarks || wanted == $"{marks}");

    public void Clear() => paint.Clear();

    /// <summary>What is written: digits, or a sign; nothing where it can't be read.</summary>
    public string Read(bool isSign) =>
        !IsWrite ? "" : isSign ? WritingReader.ReadSign(paint.Texture) : WritingReader.ReadNumber(paint.Texture);

    /// <summary>Shows an answer, or pale as a guide for the finger; an empty one hides it.</summary>
    public void Show(string answer, bool isGuide)
    {
        number.Node.IsSwitchedOn = answer.Length > 0;
        if (answer.Length > 0)
            number.Sprite = new Sprite(Draw(answer, paint.Size, isGuide ? Colors.Ink.WithAlpha(0.16f) : Colors.Green));
    }

    /// <summary>Lets the hand write an answer, with a line behind its finger.</summary>
    public async Task Demonstrate(LectureHandGuide hand, string answer, CancellationToken token)
    {
        foreach (var stroke in StrokesOf(answer, paint.Size))
        {
            var at = paint.Node.ToWorld(new Vector3(stroke[0], 0));
            var writing = HandGuideUtils.Show(hand, new Move.Trace([.. stroke.Select(point => paint.Node.ToWorld(new Vector3(point, 0)))]))!.SequenceToUniTask(token);
            while (!writing.IsCompleted)
            {
                if (hand.Node.Position != at)
                    paint.Paint(at, at = hand.Node.Position);
                await Wait.NextFrame(token);
            }
        }
    }

    protected override void OnCreate()
    {
        paint.Brush = new(Colors.Blue, Pen);
        paint.IsPainting.Where(static isPainting => isPainting).Subscribe(static _ => SoundLoader.PlayFromKey(HandWriting_SoundKey.c0761_pen1_1)).AddTo(this);
        Show("", isGuide: false);
    }

    /// <summary>The key of how a nine or a six is written, where just this one stands on its head; else null.</summary>
    private static string? UpsideDown(string read, string wanted) =>
        read.Length == wanted.Length && read.Zip(wanted).Where(static pair => pair.First != pair.Second).ToArray() is [var only]
            ? only switch
            {
                ('6', '9') => HandWriting_SoundKey.upsideDownNine,
                ('9', '6') => HandWriting_SoundKey.upsideDownSix,
                _ => null,
            }
            : null;

    private static char OnItsHead(char digit) => digit switch { '6' => '9', '9' => '6', _ => digit };

    private static IEnumerable<IReadOnlyList<Vector2>> StrokesOf(string answer, Vector2 size) => DigitStrokes.Of(answer, Rect.Around(Vector2.Zero, size * ShareOfPad));

    private static Picture Draw(string answer, Vector2 size, Color color) => Picture.Draw($"written {answer} {color}", size.X, size.Y, p =>
    {
        foreach (var stroke in StrokesOf(answer, size))
            p.Stroke(Shape.Draw(line =>
            {
                line.Move(stroke[0].X, stroke[0].Y);
                foreach (var point in stroke.Skip(1))
                    line.Line(point.X, point.Y);
            }), color, Pen * 1.6f);
    });
}
