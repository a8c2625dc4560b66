namespace Tovana.Contents.Social.SE403;

/// <summary>Somebody has two balloons, and gives one away.</summary>
public sealed class GiftStage : MomentStage, IShowsOnCard
{
    private const float BalloonSize = 1040, LookSeconds = 1;

    Node IShowsOnCard.OnCard => speaker.Node;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override bool RepeatsExample => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        speaker.Skeleton.ScaleX = -1;
        friend.Hold(Balloons(Colors.Blue, Colors.Red), BalloonSize);
    }

    protected override async Task Happen()
    {
        var home = friend.Node.Position;
        await Pause(LookSeconds);
        await Say(hi);
        await friend.Give(speaker, Balloons(Colors.Blue, Colors.Red), BalloonSize, Visit);
        speaker.Hold(Balloons(Colors.Red), BalloonSize);
        friend.Hold(Balloons(Colors.Blue), BalloonSize);
        speaker.Feel(Mood.Glad);
        await friend.Go(home, Gait.Walk, Visit);
        friend.Skeleton.ScaleX = 1;
    }

    protected override async Task GoOn()
    {
        Cheer();
        await Pause(1);
    }

    /// <summary>They fly above whoever has the ends of their strings in the hand.</summary>
    private static Picture Balloons(params Color[] colors) => Picture.Draw($"balloons on strings {string.Join(' ', colors)}", 400, BalloonSize, p =>
    {
        foreach (var (i, color) in colors.Index())
        {
            var at = new Vector2(-60 + (i * 130), 430 - (i * 30));
            p.Stroke(Shape.Draw(o => o.Move(0, -6).Curve(24, at.Y * 0.28f, at.X * 0.7f, at.Y * 0.56f).Curve(at.X * 1.15f, at.Y * 0.7f, at.X, at.Y - 74)), Colors.Ink.WithAlpha(0.5f), 4);
            p.Fill(Shape.Polygon(at + new Vector2(-13, -86), at + new Vector2(13, -86), at + new Vector2(0, -62)), color.Darker(0.15f));
            p.Solid(Shape.Ellipse(Rect.Around(at, new(120, 146))), color);
            p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(-26, 30), new(24, 40))), Color.White.WithAlpha(0.5f));
        }
    });
}
