using System.Globalization;
using System.Text;

namespace Tovana.Engine;

/// <summary>A short line to type into. It takes the letters while it is selected, and a touch selects it.</summary>
public sealed class TextField : Control, IDisposable, ITakesLetters, IDeselect
{
    private const float BlinkSeconds = 0.5f, CaretGap = 6;

    private readonly Subject<string> _changes = new();

    /// <summary>Shows what was typed.</summary>
    public TextGraphic Line { get; set; } = null!;

    /// <summary>Shows where the next letter goes.</summary>
    public Graphic Caret { get; set; } = null!;

    /// <summary>So many letters have room.</summary>
    public int MostLetters { get; set; } = 12;

    public string Text
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = "";

    /// <summary>Tells of the text after each change by hand.</summary>
    public Observable<string> Changes => _changes;

    private bool IsSelected => Game.Input.Events?.Selected == Node;

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (IsOpen)
            Select();
    }

    /// <summary>Takes what is typed from now on.</summary>
    public void Select() => Game.Input.Events?.Select(Node);

    public void OnSelect() => Show();

    public void OnDeselect()
    {
        // Whoever turns to something else has finished the letter that was still being put together.
        Enter(Game.Input.Composed);
        Game.Input.Compose("");
        Show();
    }

    public void Dispose() => _changes.Dispose();

    protected override void OnStart() => Show();

    protected override void OnUpdate()
    {
        if (!IsSelected)
            return;
        Enter(Game.Input.Typed);
        Show();
    }

    private void Enter(string typed)
    {
        if (typed.Length == 0 || Take(typed) is var text && text == Text)
            return;
        Text = text;
        _changes.OnNext(text);
    }

    private string Take(string typed)
    {
        var letters = LettersOf(Text);
        foreach (var letter in LettersOf(typed))
        {
            if (letter != "\b")
                letters.Add(letter);
            else if (letters.Count > 0)
                letters.RemoveAt(letters.Count - 1);
        }
        // Angle brackets are the tags of texts.
        return string.Concat(letters.Where(static letter => !char.IsControl(letter[0]) && letter is not ("<" or ">")).Take(MostLetters));
    }

    /// <summary>As people count them: an accent or the parts of a syllable belong to their letter.</summary>
    private static List<string> LettersOf(string text)
    {
        var letters = new List<string>();
        for (var all = StringInfo.GetTextElementEnumerator(text.Normalize(NormalizationForm.FormC)); all.MoveNext();)
            letters.Add(all.GetTextElement());
        return letters;
    }

    private void Show()
    {
        if (!IsAttached || Line is null)
            return;
        var text = IsSelected ? Text + Game.Input.Composed : Text;
        if (Line.Text != text)
            Line.Text = text;
        Caret.Node.IsSwitchedOn = IsSelected && Game.Clock.RealTime % (2 * BlinkSeconds) < BlinkSeconds;
        Caret.Rect.AnchoredPosition = new Vector2(text.Length > 0 ? (MathF.Min(Line.PreferredSize.X, Line.Rect.Size.X) / 2) + CaretGap : 0, 0);
    }
}
