namespace Tovana.Contents.Math.MN452;

/// <summary>
/// A bug that can be caught. From the meadow it only goes back to its place. Out of the jar it is off and away, and a little later it sits there again.
/// </summary>
public sealed class MN452_Catch : LoosePiece
{
    private const float FlySeconds = 3.5f, LeapSeconds = 2, FadeSeconds = 2, FadeAtLeap = 1.5f, BackAfter = 1, ComeSeconds = 0.5f, GetsSmaller = 0.6f, LeapHeight = 120;

    private static readonly Vector3 s_sky = new(500, 900, 0), s_leap = new(240, 60, 0);

    protected override Tween Homeward(float seconds)
    {
        var insect = Node.Get<MN452_Insect>()!;
        if (!insect.IsInJar)
        {
            insect.Face(Home.X - Node.LocalPosition.X);
            return base.Homeward(seconds);
        }
        var (away, fading, smallest) = insect.flies ? (FlySeconds, FadeSeconds, GetsSmaller) : (LeapSeconds, FadeAtLeap, 1);
        var all = away + BackAfter + ComeSeconds;
        var (start, size) = (Node.LocalPosition, Node.LocalScale);
        var way = insect.flies ? s_sky : s_leap;
        if (Game.Random.Chance(0.5f))
            way.X = -way.X;
        Renderer[] looks = [.. Node.FindAll<Renderer>()];
        insect.Play("move");
        insect.Face(way.X);
        return Tween.Between(0, all, all, Go).On(Node).Ease(Ease.Linear);

        void Go(float time)
        {
            var isAway = time >= away;
            var done = MathF.Min(1, time / away);
            var leap = insect.flies ? 0 : LeapHeight * MathF.Sin(MathF.PI * done);
            Node.LocalPosition = isAway ? Home : start + (way * done) + new Vector3(0, leap, 0);
            Node.LocalScale = isAway ? insect.Size : Vector3.Lerp(size, insect.Size * smallest, done);
            var seen = isAway ? (time - away - BackAfter) / ComeSeconds : (away - time) / fading;
            foreach (var look in looks)
                look.Color = look.Color.WithAlpha(System.Math.Clamp(seen, 0, 1));
        }
    }
}
