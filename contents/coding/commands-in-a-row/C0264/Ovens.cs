namespace Tovana.Contents.Coding.C0264;

/// <summary>How a tray goes into an oven, and comes out again.</summary>
internal static class Ovens
{
    private const float DoorSeconds = 0.5f, SlideSeconds = 0.8f, InOven = 0.36f;

    /// <summary>Ends when the door is shut behind it.</summary>
    public static async Task PutInto(this Node tray, SkeletonRenderer oven, CancellationToken token)
    {
        oven.State.PlayOnce("open", then: "opened");
        await Wait.Seconds(DoorSeconds, token);
        tray.ScaleTo(InOven, SlideSeconds).Ease(Ease.InOutQuad);
        await tray.MoveTo(Inside(oven), SlideSeconds).Ease(Ease.InOutQuad).Finished(token);
        oven.State.PlayOnce("close", then: "closed");
        tray.IsSwitchedOn = false;
    }

    /// <summary>It slides to where it stands in the scene.</summary>
    public static void TakeOut(this Node tray, SkeletonRenderer oven)
    {
        var place = tray.Position;
        oven.State.PlayOnce("open", then: "opened");
        (tray.Position, tray.LocalScale, tray.IsSwitchedOn) = (Inside(oven), new(InOven, InOven, 1), true);
        tray.MoveTo(place, SlideSeconds).Ease(Ease.OutQuad);
        tray.ScaleTo(1, SlideSeconds).Ease(Ease.OutQuad);
    }

    private static Vector3 Inside(SkeletonRenderer oven) => oven.Node.Position + new Vector3(0, oven.LocalBounds.Center.Y - 10, 0);
}
