namespace Tovana.Common.Script.BaseFramework.Cameras;

/// <summary>How a camera is opened that may have been left dark.</summary>
public static class WebcamExtension
{
    private const double LongestWait = 3;

    /// <summary>
    /// Lets a camera look, and ends with its first picture, or when somebody stops it. False when nothing is to be seen: the camera can't be
    /// opened, or stays dark.
    /// </summary>
    public static async Task<bool> Open(this Webcam camera, CancellationToken token)
    {
        if (!camera.Play())
            return false;
        var clock = Game.Current.Clock;
        var end = clock.RealTime + LongestWait;
        _ = await Observable.EveryUpdate().Where(_ => camera.DidUpdateThisFrame || !camera.IsPlaying || clock.RealTime >= end).FirstAsync(token);
        if (camera.DidUpdateThisFrame || !camera.IsPlaying)
            return true;
        camera.Stop();
        return false;
    }
}
