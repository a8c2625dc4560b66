namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What stands over a row of cards: its title, and the way to all of them.</summary>
public sealed class ListHead : Component, IUiPart
{
    public const float Height = 64;

    private const float TitleSize = 44, TitleEdge = 8, MoreSize = 32, MorePadding = 34, Gap = 22, SignSize = 60;

    private TextGraphic _title = null!;
    private Image _more = null!;

    public UiRect Rect => Node.Rect!;

    public string Title { get => _title.Text; set => _title.Text = value; }

    public Color TitleColor { get => _title.Style.Color; set => _title.Style = _title.Style with { Color = value }; }

    /// <summary>How wide something may be that stands beside the way to all of them. The title leaves it free.</summary>
    public float Free { set => _title.Fill(TitleEdge, 0, RoomForMore + value + Gap, 0); }

    /// <summary>What tells before the title which row it is, also to whoever can't read.</summary>
    public Picture Sign
    {
        set
        {
            this.Image(new Sprite(value), "Sign").Place(Corner.Left, new(TitleEdge + (SignSize / 2), 0), new(SignSize)).IsTarget = false;
            _title.Fill(TitleEdge + SignSize + Gap, 0, RoomForMore + Gap, 0);
        }
    }

    /// <summary>How far from the right edge the way to all of them begins, in this language.</summary>
    public float RoomForMore => _more.Rect.Size.X + Gap;

    /// <summary>Whether there is more than one sees.</summary>
    public bool HasMore { get => _more.Node.IsSwitchedOn; set => _more.Node.IsSwitchedOn = value; }

    /// <summary>Puts a head at the upper edge of a panel.</summary>
    public static ListHead Create(Component panel, Action showMore)
    {
        var box = panel.Box("Head");
        box.Span(Corner.TopLeft, Corner.TopRight, new(0, -Height), default);
        var head = box.Node.Add<ListHead>();
        head._title = head.Text("", TitleSize, name: "Title");
        head._title.Style = head._title.Style with { Font = Fonts.Bold, Align = Corner.Left, Shrinks = true, Wraps = false };
        var style = new TextStyle { Font = Fonts.Bold, Size = MoreSize, Color = Palette.Violet, Wraps = false };
        var word = head.Game.Locales.Text("HomeMore");
        var width = style.Measure(word).X + (2 * MorePadding);
        head._more = head.Panel(Color.White, Height / 2, "More").Place(Corner.Right, new(-width / 2, 0), new(width, Height - 8));
        head._more.HasShadow = true;
        head._more.Text(word).Fill().Style = style;
        head._more.TouchButton(showMore, HomeMainSoundKey.Button);
        head.Free = 0;
        return head;
    }
}
