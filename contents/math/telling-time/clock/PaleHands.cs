namespace Tovana.Contents.Math.Clocks;

/// <summary>Two pale hands that light up once on a clock: they show a child where its hands belong, until it takes one of them.</summary>
internal static class PaleHands
{
    private const float Faint = 0.2f, Bright = 1, Seconds = 1;

    public static void Show(TurningClock clock, int time)
    {
        var both = new Node("pale hands", clock.Node);
        clock.Taken += Hide;
        foreach (var (part, minutesPerTurn) in new[] { (ClockPart.HourHand, TurningClock.HalfDay), (ClockPart.MinuteHand, TurningClock.Hour) })
        {
            var hand = new Node($"pale {part}", both) { LocalAngles = new(0, 0, -time % minutesPerTurn * 360f / minutesPerTurn) };
            var own = clock.PartOf(part).Get<SpriteRenderer>()!;
            var look = new Node("look", hand) { LocalPosition = new(ClockPictures.PlaceOf(part), 0) }
                .Add<SpriteRenderer>(look => (look.Sprite, look.SortingLayer, look.SortingOrder, look.Color) = (own.Sprite, own.SortingLayer, own.SortingOrder, Color.White.WithAlpha(Faint)));
            look.FadeTo(Bright, Seconds).BackAndForth(2).OnComplete(Hide);
        }

        void Hide()
        {
            clock.Taken -= Hide;
            if (both.IsAlive)
                both.Destroy();
        }
    }
}
