namespace Tovana.Common.Extensions;

/// <summary>Tells whether a video player has something to show.</summary>
public static class MediaPlayerExtension
{
    public static bool ExHasValidMedia(this VideoPlayer? player) => player.Alive() && player.IsRunning && player.Size is { X: > 0, Y: > 0 };

    public static bool ExHasValidTexture(this VideoPlayer? player) => player.Alive() && player.IsRunning && player.Texture is { Width: > 0, Height: > 0 };
}
