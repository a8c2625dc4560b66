using Tovana.Modules.Talks;

namespace Tovana.Contents.Social.SE403;

/// <summary>Somebody has two balloons, and gives one away.</summary>
public sealed class GiftStage : MomentStage, IShowsOnCard
{
    private const float BalloonSize = 1040, WalkSeconds = 0.9f;

    Node IShowsOnCard.OnCard => speaker.Node;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override void OnCreate()
    {
        base.OnCreate();
        speaker.Skeleton.ScaleX = -1;
        friend.Hold(Balloon(Colors.Red), BalloonSize);
    }

    protected override async Task Happen()
    {
        var home = friend.Node.Position;
        await Say(hi);
        await friend.Give(speaker, Balloon(Colors.Red), BalloonSize, Visit);
        friend.Hold(Balloon(Colors.Blue), BalloonSize);
        speaker.Feel(Mood.Glad);
        await friend.WalkTo(home, WalkSeconds, Visit);
        friend.Skeleton.ScaleX = 1;
    }

    protected override async Task GoOn()
    {
        Cheer();
        await Pause(1);
    }

    /// <summary>Flies above whoever has the end of its string in the hand.</summary>
    private static Picture Balloon(Color color) => Picture.Draw($"balloon on a string {color}", 260, BalloonSize, p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, -6).Curve(24, 120, -44, 240).Curve(-70, 300, -60, 356)), Colors.Ink.WithAlpha(0.5f), 4);
        p.At(Matrix3x2.CreateTranslation(-60, 430), p =>
        {
            p.Fill(Shape.Polygon(new(-13, -86), new(13, -86), new(0, -62)), color.Darker(0.15f));
            p.Solid(Shape.Ellipse(Rect.Around(default, new(120, 146))), color);
            p.Fill(Shape.Ellipse(Rect.Around(new(-26, 30), new(24, 40))), Color.White.WithAlpha(0.5f));
        });
    });
}
