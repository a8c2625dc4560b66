namespace Tovana.Modules.Common.BrovanBase;

/// <summary>The last picture of a film fades over the next one, so that nobody who stands elsewhere in it seems to jump.</summary>
internal sealed class LastPicture : Component, IDisposable
{
    private const float Seconds = 0.4f;

    private Texture _picture = null!;

    /// <param name="last">Null when the screen was hidden: then nothing has to fade.</param>
    public static void FadeOver(VideoImage screen, Texture? last)
    {
        foreach (var before in screen.Node.FindAll<LastPicture>().ToArray())
            before.Node.Destroy();
        if (last is null)
            return;
        var picture = new Node("LastPicture", screen.Node).Add<LastPicture>(one => one._picture = last.Copy());
        var image = picture.Node.Add<VideoImage>(image => (image.Default, image.IsTarget) = (new Sprite(picture._picture), false)).Fill();
        image.FadeTo(0, Seconds).OnComplete(picture.Node.Destroy);
    }

    public void Dispose() => _picture.Dispose();
}
