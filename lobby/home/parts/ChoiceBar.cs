namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A row of pictures of which one is chosen; a colour slides below it. The words are for grown-ups.</summary>
public sealed class ChoiceBar : Component, IUiPart
{
    private const float Rim = 6, PictureShare = 0.66f, TextShare = 0.4f, Gap = 12, Edge = 16, SlideSeconds = 0.3f, Hop = 12;

    private readonly List<(UiRect Spot, Image Picture, TextGraphic Word, Color Color)> _items = [];
    private Image _highlight = null!;
    private float _height;

    public UiRect Rect => Node.Rect!;

    /// <summary>The one that is chosen, or -1.</summary>
    public int Value { get; private set; } = -1;

    /// <summary>Makes a bar without a choice.</summary>
    /// <param name="parent">Where it stands.</param>
    /// <param name="height">How high it is; its width is set apart.</param>
    /// <param name="chosen">Told each other choice of the child.</param>
    /// <param name="items">What there is to choose from.</param>
    public static ChoiceBar Create(Component parent, float height, Action<int> chosen, params (string Name, string Picture, string Word, Color Color)[] items)
    {
        var rail = parent.Panel(Color.White, height / 2, "Choice");
        rail.HasShadow = true;
        var bar = rail.Node.Add<ChoiceBar>(bar => bar._height = height);
        bar._highlight = rail.Panel(Color.White, (height / 2) - Rim, "Highlight").Place(Corner.Left);
        bar._highlight.IsTarget = false;
        for (var i = 0; i < items.Length; i++)
            bar.Add(items[i], i, chosen);
        return bar;
    }

    /// <summary>Takes this width. Longer words get more of it, and all are written in one size.</summary>
    public void SetWidth(float width)
    {
        Rect.Size = new(width, _height);
        var (size, style) = (_height * PictureShare, new TextStyle { Font = Fonts.Bold, Size = _height * TextShare, Wraps = false });
        var letters = _items.ConvertAll(item => style.Measure(item.Word.Text).X);
        var free = width - (_items.Count * (size + Gap + (2 * Edge)));
        var scale = MathF.Min(1, free / letters.Sum());
        var (at, more) = (0f, (free - (letters.Sum() * scale)) / _items.Count);
        for (var i = 0; i < _items.Count; i++)
        {
            var (spot, picture, word, _) = _items[i];
            var length = letters[i] * scale;
            var share = length + size + Gap + (2 * Edge) + more;
            spot.Place(Corner.Left, new(at + (share / 2), 0), new(share, _height));
            picture.Place(Corner.Middle, new(-(length + Gap) / 2, 0), new(size));
            word.Place(Corner.Middle, new((size + Gap) / 2, 0), new(length + 2, _height));
            word.Style = style with { Size = style.Size * scale };
            at += share;
        }
        Slide(0);
    }

    /// <summary>Marks one without telling anybody.</summary>
    public void Show(int value)
    {
        if (value == Value)
            return;
        var isFirst = Value < 0;
        Value = value;
        Slide(isFirst ? 0 : SlideSeconds);
        if (!isFirst && value >= 0)
            _items[value].Picture.Node.PunchPlace(new(0, Hop));
    }

    private void Add((string Name, string Picture, string Word, Color Color) item, int index, Action<int> chosen)
    {
        var spot = this.Panel(Color.Clear, name: item.Name);
        var picture = spot.Image(new Sprite(Pictures.Get(item.Picture)));
        var word = spot.Text(item.Word);
        (picture.IsTarget, word.IsTarget) = (false, false);
        _items.Add((spot.Rect, picture, word, item.Color));
        spot.Button(() =>
        {
            if (index == Value)
                return;
            HomeMainSoundKey.PlayButtonSound();
            chosen(index);
        });
    }

    private void Slide(float seconds)
    {
        _highlight.Node.IsSwitchedOn = Value >= 0;
        for (var i = 0; i < _items.Count; i++)
            _items[i].Word.Color = i == Value ? Color.White : UiNodes.Ink;
        if (Value < 0)
            return;
        Game.Tweens.Kill(_highlight);
        Game.Tweens.Kill(_highlight.Rect);
        _highlight.Rect.MoveXTo(_items[Value].Spot.AnchoredPosition.X, seconds).Ease(Ease.OutBack);
        _highlight.Rect.SizeTo(_items[Value].Spot.Size - new Vector2(2 * Rim), seconds);
        _highlight.ColorTo(_items[Value].Color, seconds);
    }
}
