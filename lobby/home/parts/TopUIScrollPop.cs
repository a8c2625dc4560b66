namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The head of a long list: it slides away while the list goes on, and comes back as soon as the list goes back.</summary>
internal sealed class TopUIScrollPop : Component, IUiPart
{
    private const float Opacity = 0.94f, FullFrom = 40;
    private static readonly Color s_ground = Color.Rgb(0xFFF6E5);

    private ScrollView _observed = null!;
    private Image _ground = null!;
    private float _seen;

    public UiRect Rect => Node.Rect!;

    /// <summary>Puts an empty head of this height over the upper edge of a list.</summary>
    public static TopUIScrollPop Create(Component view, ScrollView observed, float height)
    {
        var ground = view.Panel(s_ground.WithAlpha(0), name: "Head");
        ground.Rect.Span(Corner.TopLeft, Corner.TopRight, new(0, -height), default);
        var head = ground.Node.Add<TopUIScrollPop>(head => (head._observed, head._ground) = (observed, ground));
        observed.Moves.Subscribe(head.OnScrollValueChanged).AddTo(head);
        return head;
    }

    /// <summary>Comes back at once: another list begins.</summary>
    public void Show() => OnScrollValueChanged(_observed.Position);

    private void OnScrollValueChanged(Vector2 position)
    {
        var way = MathF.Max(0, (1 - position.Y) * (_observed.Content.Size.Y - _observed.Rect.Size.Y));
        var hidden = Math.Clamp(Rect.AnchoredPosition.Y - Rest + way - _seen, 0, MathF.Min(way, Rect.Size.Y));
        Rect.AnchoredPosition = new(0, hidden + Rest);
        // A ground is only needed where cards pass below.
        _ground.Color = s_ground.WithAlpha(Opacity * MathF.Min(1, way / FullFrom));
        _seen = way;
    }

    /// <summary>Where its pivot is while all of it shows.</summary>
    private float Rest => -Rect.Size.Y * (1 - Rect.Pivot.Y);
}
