namespace Tovana.Common.Script.BaseFramework.Cameras;

/// <summary>Takes a camera from stop to stop; at each something may be said.</summary>
public static class CameraTour
{
    /// <summary>Ends when the line of the last stop is over. When it is cancelled, the camera stays where it is.</summary>
    public static async Task Tour(this Camera camera, IEnumerable<CameraStop> stops, CancellationToken token)
    {
        foreach (var stop in stops)
        {
            await camera.GoTo(stop).Finished(token);
            if (stop.Line is { } line)
                await SoundLoader.Say(line, token);
        }
    }

    /// <summary>Travels and zooms to a stop, in silence.</summary>
    public static Sequence GoTo(this Camera camera, CameraStop stop) => new Sequence(camera.Node)
        .With(camera.Node.MoveTo(stop.Place, stop.Seconds).Ease(Ease.InOutQuad))
        .With(Tween.Value(() => camera.Size, size => camera.Size = size, stop.Size, stop.Seconds).Ease(Ease.InOutQuad).On(camera));
}
