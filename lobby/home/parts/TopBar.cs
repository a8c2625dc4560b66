namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The head of a view, as wide as its content: parts from the left, parts from the right, and a title between them.</summary>
public sealed class TopBar : Component, IUiPart
{
    /// <summary>The height of all that stands on it, and how far its middle lies below the upper edge of the screen.</summary>
    public const float Height = 88, Middle = 82;

    private const float TitleSize = 56, PictureShare = 0.56f, Gap = 20, BackSize = 106, WordSize = 38, SignSize = 50, Padding = 30;

    private readonly List<(Image Pill, TextGraphic Word, float Length)> _words = [];

    public UiRect Rect => Node.Rect!;

    /// <summary>Holds what is built in it, from the left.</summary>
    public LineLayout Left { get; private set; } = null!;

    /// <summary>Holds what is built in it, up to the right edge.</summary>
    public LineLayout Right { get; private set; } = null!;

    /// <summary>Puts a bar at the upper edge of a view or a page.</summary>
    public static TopBar Create(Component parent)
    {
        var bar = parent.Box("TopBar").Place(Corner.Top, new(0, -Middle), new(0, Height)).Node.Add<TopBar>();
        (bar.Left, bar.Right) = (bar.AddRow(Corner.Left), bar.AddRow(Corner.Right));
        bar.Rect.Resized += bar.Fit;
        return bar;
    }

    /// <summary>A white disk with a picture, at the left.</summary>
    public Image Disk(Picture picture, string name, Action clicked)
    {
        var disk = Left.Panel(Color.White, Height / 2, name).Place(Corner.Middle, size: new(Height));
        disk.HasShadow = true;
        disk.Image(new Sprite(picture)).Place(Corner.Middle, size: new(Height * PictureShare)).IsTarget = false;
        disk.TouchButton(clicked, HomeMainSoundKey.Button);
        return disk;
    }

    /// <summary>A long button with a word on it, and a picture before it when one is given.</summary>
    public Image Pill(LineLayout row, string name, string text, Color color, Action clicked, Picture? picture = null)
    {
        var style = new TextStyle { Font = Fonts.Bold, Size = WordSize, Color = Color.White, Wraps = false };
        var room = picture is null ? 0 : SignSize + (Padding / 2);
        var pill = row.Panel(color, Height / 2, name).Place(Corner.Middle, size: new(style.Measure(text).X + room + (2 * Padding), Height));
        pill.HasShadow = true;
        if (picture is not null)
            pill.Image(new Sprite(picture)).Place(Corner.Left, new(Padding + (SignSize / 2), 0), new(SignSize)).IsTarget = false;
        var word = pill.Text(text, name: "Word").Fill(Padding + room, 0, Padding, 0);
        word.Style = style;
        _words.Add((pill, word, style.Measure(text).X));
        pill.TouchButton(clicked, HomeMainSoundKey.Button);
        return pill;
    }

    /// <summary>The way back, at the left.</summary>
    public void Back(Action clicked) => Left.RoundButton(Icons.Back, Palette.Violet, BackSize, clicked);

    /// <summary>The title for grown-ups.</summary>
    public TextGraphic Title(string text)
    {
        var title = this.Text(text, TitleSize, name: "Title").Fill(2 * Height, 0, 2 * Height, 0);
        title.Style = title.Style with { Font = Fonts.Bold, Shrinks = true, Wraps = false };
        return title;
    }

    /// <summary>When the words on it need more room than there is, all are written smaller, in one size.</summary>
    private void Fit()
    {
        var needed = Left.Node.Children.Concat(Right.Node.Children).Sum(static part => part.Rect!.Size.X + Gap) - Gap;
        var (letters, now) = (_words.Sum(static word => word.Length), _words.Sum(static word => word.Word.Rect.Size.X));
        var scale = MathF.Min(1, (Rect.Size.X - needed + now) / letters);
        foreach (var (pill, word, length) in _words)
        {
            pill.Rect.Size += new Vector2((length * scale) - word.Rect.Size.X, 0);
            word.Style = word.Style with { Size = WordSize * scale };
        }
    }

    private LineLayout AddRow(Vector2 align)
    {
        var row = this.Row(Gap, align.X > 0 ? "Right" : "Left");
        row.Align = align;
        row.Rect.Fill();
        return row;
    }
}
