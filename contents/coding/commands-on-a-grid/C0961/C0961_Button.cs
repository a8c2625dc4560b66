namespace Tovana.Contents.Coding.C0961;

/// <summary>Something with wheels that waits in its place. Touched, it honks, and from then on its lights are on: it is counted.</summary>
public sealed class C0961_Button : VisualTargetObject
{
    private const float LightAt = 0.37f, LightSize = 0.5f, CountedPace = 0.4f, Way = 46, ParkSeconds = 1.6f;

    private static readonly Picture s_light = Picture.Draw("headlight", 150, 110, static p =>
    {
        p.Fill(Shape.Rounded(14, new(-70, 10), new(70, 48), new(70, -48), new(-70, -10)), Color.Rgb(0xFFF3B0, 0.6f));
        p.Fill(Shape.Ellipse(Rect.Around(new(-62, 0), new(22, 30))), Color.Rgb(0xFFFBE0));
    });

    private Node _light = null!;

    public override float React()
    {
        SoundLoader.PlaySfxFromKey(C0961_SoundKey.TouchObject);
        _light.IsSwitchedOn = true;
        var seconds = base.React();
        Figure.State.TimeScale = CountedPace;
        return seconds;
    }

    /// <summary>Comes into sight, and rolls the last bit into its place.</summary>
    public Task Park(CancellationToken token)
    {
        Node.ExFadeActive(true, ParkSeconds);
        return Figure.GoBy(Way, Gait.Walk, token, ParkSeconds, isHeard: false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        stays = true;
        Node.LocalPosition -= new Vector3(Way, 0, 0);
        var (body, height) = (Figure.LocalBounds, Figure.LocalBounds.Height * LightSize);
        // Whoever stands before it covers its light.
        _light = Node.Picture(s_light, new(body.Right + (height / 3), body.Height * LightAt), height, Figure.SortingOrder - 1).Node;
        _light.IsSwitchedOn = Node.IsSwitchedOn = false;
    }
}
