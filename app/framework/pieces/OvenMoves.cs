namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>How a tray goes into an oven, and comes out again. The oven is an opener; what one hears is the lecture's.</summary>
public static class OvenMoves
{
    private const float DoorSeconds = 0.4f, SlideSeconds = 0.8f, InOven = 0.36f, AboveMiddle = -10;

    /// <summary>Ends when the door shuts behind it.</summary>
    public static async Task PutInto(this Node tray, SkeletonRenderer oven, CancellationToken token)
    {
        oven.State.PlayOnce("open", then: "opened");
        await Wait.Seconds(DoorSeconds, token);
        tray.ScaleTo(InOven, SlideSeconds).Ease(Ease.InOutQuad);
        await tray.MoveTo(Inside(oven), SlideSeconds).Ease(Ease.InOutQuad).Finished(token);
        oven.State.PlayOnce("close", then: "closed");
        tray.IsSwitchedOn = false;
    }

    /// <summary>Ends when it has come to its place, and the oven is shut again.</summary>
    public static async Task TakeOut(this Node tray, SkeletonRenderer oven, Vector3 to, CancellationToken token)
    {
        oven.State.PlayOnce("open", then: "opened");
        await Wait.Seconds(DoorSeconds, token);
        (tray.Position, tray.LocalScale, tray.IsSwitchedOn) = (Inside(oven), new(InOven, InOven, 1), true);
        tray.ScaleTo(1, SlideSeconds).Ease(Ease.OutQuad);
        await tray.MoveTo(to, SlideSeconds).Ease(Ease.OutQuad).Finished(token);
        oven.State.PlayOnce("close", then: "closed");
    }

    private static Vector3 Inside(SkeletonRenderer oven) => oven.Node.Position + new Vector3(0, oven.LocalBounds.Center.Y + AboveMiddle, 0);
}
