namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Soft circles far behind a long list, which pass by more slowly than what lies before them.</summary>
internal sealed class BackgroundScroll : Component
{
    private const float Speed = 0.12f, Opacity = 0.2f, Apart = 430, Smallest = 150, Larger = 60;
    private const int Circles = 5;

    private UiRect _circles = null!;

    /// <summary>Lies behind everything that the view has so far.</summary>
    public static BackgroundScroll Create(Component view, ScrollView observed)
    {
        var circles = view.Box("Circles").Fill();
        circles.Node.SiblingIndex = 0;
        for (var i = 0; i < Circles; i++)
        {
            var size = 2 * (Smallest + (i * 7 % Circles * Larger));
            circles.Panel(Color.White.WithAlpha(Opacity), size / 2, "Circle").Place(i % 2 == 0 ? Corner.TopRight : Corner.TopLeft, new((i % 2 == 0 ? -1 : 1) * i * 90, -i * Apart), new(size)).IsTarget = false;
        }
        var background = circles.Node.Add<BackgroundScroll>(background => background._circles = circles);
        observed.Moves.Subscribe(_ => background.OnScrollValueChanged(observed)).AddTo(background);
        return background;
    }

    private void OnScrollValueChanged(ScrollView observed)
    {
        var way = MathF.Max(0, (1 - observed.Position.Y) * (observed.Content.Size.Y - observed.Rect.Size.Y));
        _circles.AnchoredPosition = new(0, MathF.Min(way * Speed, Circles * Apart));
    }
}
